import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackCircleButton } from '@/components/buttons/BackCircleButton';
import { AnimatedModal } from '@/components/overlays/AnimatedModal';
import { ImageView } from '@/components/pictures/ImageView';

type Props = {
  /** Closed without one. */
  image?: string;
  onClose: () => void;
};

/** A photo on the whole screen. */
export const PhotoViewer = ({ image, onClose }: Props) => {
  const { top } = useSafeAreaInsets();
  return (
    <AnimatedModal visible={!!image} place="full" backdropOpacity={1} closeOnBackdrop={false} onClose={onClose}>
      <ImageView key={image} image={image} isZoomed onZoom={() => undefined} />
      <BackCircleButton style={{ position: 'absolute', top: top + 16, left: 16 }} onPress={onClose} />
    </AnimatedModal>
  );
};

import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ResumableZoom } from 'react-native-zoom-toolkit';
import { BackCircleButton } from '@/components/buttons/BackCircleButton';
import { AnimatedModal } from '@/components/overlays/AnimatedModal';
import { Picture } from '@/components/pictures/Picture';
import { useAppSize } from '@/theme/useAppSize';

type Props = {
  /** Closed without one. */
  image?: string;
  onClose: () => void;
};

/** A photo on the whole screen. */
export const PhotoViewer = ({ image, onClose }: Props) => {
  const { top } = useSafeAreaInsets();
  const { width, height } = useAppSize();
  return (
    <AnimatedModal visible={!!image} place="full" backdropOpacity={1} closeOnBackdrop={false} onClose={onClose}>
      <ResumableZoom>
        <Picture decorative source={image} contentFit="contain" style={{ width, height }} />
      </ResumableZoom>
      <BackCircleButton style={{ position: 'absolute', top: top + 16, left: 16 }} onPress={onClose} />
    </AnimatedModal>
  );
};

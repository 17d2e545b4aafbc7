import { SpotImageModal } from '@/components/pictures/SpotImageModal';

type Props = {
  /** An address, or a picture that ships with the app. The viewer is open while there is one. */
  image?: string | number;
  onPressClose: () => void;
};

export const ZoomViewer = ({ image, onPressClose }: Props) => (
  <SpotImageModal hideRepublicationText faintBack url={image} visible={!!image} onClick={onPressClose} />
);

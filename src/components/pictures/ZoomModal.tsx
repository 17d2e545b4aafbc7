import { useState, type ComponentProps, type ReactNode } from 'react';

import { AnimatedModal } from '@/components/overlays/AnimatedModal';

export type Zoom = {
  /** A finger then moves the enlarged picture, and can't swipe it away. */
  isZoomed: boolean;
  onZoom: (isZoomed: boolean) => void;
};

type Props = Pick<ComponentProps<typeof AnimatedModal>, 'visible' | 'onClose' | 'closeOnBackdrop'> & {
  /** Hands the zoom on to each `ImageView`. */
  children: (zoom: Zoom) => ReactNode;
};

/** The black screen of the picture viewers. A swipe down closes it unless a picture is enlarged. */
export const ZoomModal = ({ children, ...modal }: Props) => {
  const [isZoomed, onZoom] = useState(false);
  return (
    <AnimatedModal
      {...modal}
      place="full"
      backdropOpacity={1}
      swipe={isZoomed ? undefined : 'down'}
      onHidden={() => onZoom(false)}
    >
      {children({ isZoomed, onZoom })}
    </AnimatedModal>
  );
};

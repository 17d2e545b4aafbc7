import type { ReactElement } from 'react';

type Props = {
  /** Shown when there is no picture at all. */
  NoPhotos: ReactElement;
};

export const SpotImages = ({ NoPhotos }: Props) => NoPhotos;

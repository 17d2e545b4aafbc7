import { Image, type ImageLoadEventData, type ImageProps, type ImageSource } from 'expo-image';

/** A picture says what it shows, or is passed over by screen readers because the text beside it does. */
export type Meaning = { label: string; decorative?: never } | { decorative: true; label?: never };

export type PictureProps = Pick<
  ImageProps,
  'style' | 'contentFit' | 'blurRadius' | 'recyclingKey' | 'pointerEvents' | 'allowDownscaling' | 'onLoadEnd'
> & {
  /** An address or a file of the app. Without one the style's background shows. */
  source?: string | number | ImageSource | null;
  contentPosition?: 'left' | 'bottom';
  /** For a silhouette, which is fitted in whole. */
  tintColor?: string;
  onLoad?: (event: Pick<ImageLoadEventData, 'source'>) => void;
};

export const Picture = ({ label = '', decorative: _, source, ...props }: PictureProps & Meaning) => (
  <Image source={source || undefined} accessible={!!label} accessibilityLabel={label} {...props} />
);

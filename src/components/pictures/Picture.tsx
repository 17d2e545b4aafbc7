import { Image, type ImageProps } from 'expo-image';

/** A picture says what it shows, or is passed over by screen readers because the text beside it does. */
type Meaning = { label: string; decorative?: never } | { decorative: true; label?: never };

export type PictureProps = Omit<ImageProps, 'alt' | 'accessibilityLabel'>;

/** Without a source its style's background shows. */
export const Picture = ({ label = '', decorative: _, source, ...props }: PictureProps & Meaning) => (
  <Image source={source || undefined} accessible={!!label} accessibilityLabel={label} draggable={false} {...props} />
);

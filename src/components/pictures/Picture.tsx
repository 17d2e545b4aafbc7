import { Image, type ImageLoadEventData, type ImageProps, type ImageSource } from 'expo-image';
import { useRef } from 'react';
import { useReload } from '@/components/pictures/useReload';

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

export const Picture = ({ label = '', decorative: _, source, onLoad, ...props }: PictureProps & Meaning) => {
  const view = useRef<Image>(null);
  const reload = useReload(typeof source === 'object' ? source?.uri : source, () => {
    view.current?.reloadAsync().catch(() => undefined);
  });
  return (
    <Image
      ref={view}
      source={source || undefined}
      accessible={!!label}
      accessibilityLabel={label}
      onLoad={(event) => {
        reload.onLoad();
        onLoad?.(event);
      }}
      onError={reload.onError}
      {...props}
    />
  );
};

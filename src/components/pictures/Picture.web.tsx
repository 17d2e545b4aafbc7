import type { CSSProperties } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Meaning, PictureProps } from '@/components/pictures/Picture';

/**
 * The library's picture consists of ten components in a browser, and draws itself three times: in a row of a list it
 * would cost more than all the rest.
 */
export const Picture = ({
  label = '',
  source,
  contentFit = 'cover',
  contentPosition,
  blurRadius,
  tintColor,
  recyclingKey,
  style,
  pointerEvents,
  onLoad,
  onLoadEnd,
}: PictureProps & Meaning) => {
  const url = typeof source === 'object' ? source?.uri : String(source ?? '');
  return (
    <View pointerEvents={pointerEvents} style={[styles.frame, style]}>
      {!!url && !!tintColor && (
        <div style={{ ...filling, backgroundColor: tintColor, mask: `url("${url}") center / contain no-repeat` }} />
      )}
      {!!url && !tintColor && (
        <img
          key={recyclingKey}
          src={url}
          alt={label}
          loading="lazy"
          draggable={false}
          style={{
            ...filling,
            objectFit: contentFit,
            objectPosition: contentPosition,
            filter: blurRadius ? `blur(${blurRadius}px)` : undefined,
          }}
          onLoad={({ currentTarget: image }) => {
            image.style.visibility = '';
            onLoad?.({ source: { url, width: image.naturalWidth, height: image.naturalHeight, mediaType: null } });
            onLoadEnd?.();
          }}
          onError={({ currentTarget: image }) => {
            // Browsers would draw their own mark for what is missing.
            image.style.visibility = 'hidden';
            onLoadEnd?.();
          }}
        />
      )}
    </View>
  );
};

const filling: CSSProperties = { position: 'absolute', left: 0, top: 0, width: '100%', height: '100%' };

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });

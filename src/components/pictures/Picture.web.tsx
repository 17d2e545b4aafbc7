import { useRef, type CSSProperties } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Meaning, PictureProps } from '@/components/pictures/Picture';
import { useReload } from '@/components/pictures/useReload';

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
  const element = useRef<HTMLImageElement>(null);
  const reload = useReload(url, () => {
    // One that is on its way would begin anew.
    if (url && element.current?.complete) element.current.src = url;
  });
  return (
    <View pointerEvents={pointerEvents} style={[styles.frame, style]}>
      {!!url && !!tintColor && (
        <div style={{ ...filling, backgroundColor: tintColor, mask: `url("${url}") center / contain no-repeat` }} />
      )}
      {!!url && !tintColor && (
        <img
          key={recyclingKey}
          ref={element}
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
            reload.onLoad();
            onLoad?.({ source: { url, width: image.naturalWidth, height: image.naturalHeight, mediaType: null } });
            onLoadEnd?.();
          }}
          onError={({ currentTarget: image }) => {
            // Browsers would draw their own mark for what is missing.
            image.style.visibility = 'hidden';
            reload.onError();
            onLoadEnd?.();
          }}
        />
      )}
    </View>
  );
};

const filling: CSSProperties = { position: 'absolute', left: 0, top: 0, width: '100%', height: '100%' };

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });

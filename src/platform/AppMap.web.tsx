import { Suspense, useState } from 'react';
import { Pressable, StyleSheet, Text, View, type LayoutChangeEvent } from 'react-native';

import { Translator } from '@/i18n/Translator';
import type { AppMapProps, MarkerProps, PolylineProps } from '@/platform/AppMap.types';
import { lazyPart, type PartNotice } from '@/platform/lazyPart';
import { Color } from '@/theme/colors';

const Notice: PartNotice = ({ failed, onRetry }) =>
  failed && (
    <View style={styles.notice}>
      <Text style={styles.text}>{Translator.t('reload.reloadError')}</Text>
      <Pressable role="button" style={styles.retry} onPress={onRetry}>
        <Text style={styles.text}>{Translator.t('offline.retry')}</Text>
      </Pressable>
    </View>
  );

/** MapLibre is larger than the rest of the app: it loads with the first map. */
let library: typeof import('@/platform/webMap') | undefined;
const WebMap = lazyPart(async () => {
  // The map would fetch MapLibre by itself too, and stay white if that failed.
  [library] = await Promise.all([import('@/platform/webMap'), import('maplibre-gl')]);
  return library.WebMap;
}, Notice);

export const AppMap = ({ style, onLayout, ...props }: AppMapProps) => {
  // What a map reports first would be lost on those who don't know its size yet.
  const [isLaidOut, setLaidOut] = useState(false);
  const onSize = (event: LayoutChangeEvent) => {
    onLayout?.(event);
    setLaidOut(true);
  };
  return (
    <View style={[{ flex: 1 }, style]} onLayout={onSize}>
      {/* The map waits for its stylesheet, and without this all the app would: typed text got lost. */}
      <Suspense>{isLaidOut && <WebMap {...props} />}</Suspense>
    </View>
  );
};

// Both are drawn inside a map only, so by then the library is there.
export const Marker = (props: MarkerProps) => library && <library.WebMarker {...props} />;
export const Polyline = (props: PolylineProps) => library && <library.WebPolyline {...props} />;

const styles = StyleSheet.create({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, backgroundColor: Color.GREY_200 },
  text: { fontSize: 14, color: Color.GREY_800 },
  retry: { paddingVertical: 10, paddingHorizontal: 16, borderRadius: 12, backgroundColor: Color.WHITE },
});

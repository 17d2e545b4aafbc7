import { Suspense, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View, type LayoutChangeEvent } from 'react-native';

import { Translator } from '@/i18n/Translator';
import type { AppMapHandle, AppMapProps, MarkerProps, PolylineProps } from '@/platform/AppMap.types';
import { lazyPart, type PartNotice } from '@/platform/lazyPart';
import { Color } from '@/theme/colors';

const Wait = () => (
  <View style={styles.notice}>
    <ActivityIndicator size="large" color={Color.GREY_700} accessibilityLabel={Translator.t('a11y.loading')} />
  </View>
);

const Notice: PartNotice = ({ failed, onRetry }) =>
  failed ? (
    <View style={styles.notice}>
      <Text style={styles.text}>{Translator.t('reload.reloadError')}</Text>
      <Pressable role="button" style={styles.retry} onPress={onRetry}>
        <Text style={styles.text}>{Translator.t('offline.retry')}</Text>
      </Pressable>
    </View>
  ) : (
    <Wait />
  );

/** MapLibre is larger than the rest of the app: it loads with the first map. */
let library: typeof import('@/platform/webMap') | undefined;
const WebMap = lazyPart(async () => {
  // The map would fetch MapLibre by itself too, and stay white if that failed.
  [library] = await Promise.all([import('@/platform/webMap'), import('maplibre-gl')]);
  return library.WebMap;
}, Notice);

/** Where the user wants to go before the map can move: it keeps the last wish, and follows it once it is there. */
function useEarlyMove({ ref, onMapReady }: AppMapProps) {
  const map = useRef<AppMapHandle>(null);
  const isReady = useRef(false);
  const early = useRef<{ move: () => void; askedAt: number }>(undefined);
  const onceReady = (move: () => void) => {
    if (isReady.current) move();
    else early.current = { move, askedAt: Date.now() };
  };
  useImperativeHandle(ref, () => ({
    animateToRegion: (...to) => onceReady(() => map.current?.animateToRegion(...to)),
    animateCamera: (...to) => onceReady(() => map.current?.animateCamera(...to)),
    fitToCoordinates: (...to) => map.current?.fitToCoordinates(...to),
    usedAt: () => map.current?.usedAt() || early.current?.askedAt || 0,
    wasMoved: () => !!early.current || !!map.current?.wasMoved(),
  }));
  return {
    ref: map,
    onMapReady() {
      isReady.current = true;
      early.current?.move();
      onMapReady?.();
    },
  };
}

export const AppMap = ({ style, onLayout, ...props }: AppMapProps) => {
  const early = useEarlyMove(props);
  // What a map reports first would be lost on those who don't know its size yet.
  const [isLaidOut, setLaidOut] = useState(false);
  const onSize = (event: LayoutChangeEvent) => {
    onLayout?.(event);
    setLaidOut(true);
  };
  return (
    <View style={[{ flex: 1 }, style]} onLayout={onSize}>
      {/* The map waits for its stylesheet, and without this all the app would: typed text got lost. */}
      <Suspense fallback={<Wait />}>{isLaidOut && <WebMap {...props} {...early} />}</Suspense>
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

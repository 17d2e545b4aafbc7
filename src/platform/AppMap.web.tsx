import { lazy, Suspense } from 'react';
import { View } from 'react-native';

import type { AppMapProps, MarkerProps, PolylineProps } from '@/platform/AppMap.types';

/** MapLibre is larger than the rest of the app: it loads with the first map. */
let library: typeof import('@/platform/webMap') | undefined;
const WebMap = lazy(async () => {
  library = await import('@/platform/webMap');
  return { default: library.WebMap };
});

export const AppMap = ({ style, onLayout, ...props }: AppMapProps) => (
  <View style={[{ flex: 1 }, style]} onLayout={onLayout}>
    <Suspense>
      <WebMap {...props} />
    </Suspense>
  </View>
);

// Both are drawn inside a map only, so by then the library is there.
export const Marker = (props: MarkerProps) => library && <library.WebMarker {...props} />;
export const Polyline = (props: PolylineProps) => library && <library.WebPolyline {...props} />;

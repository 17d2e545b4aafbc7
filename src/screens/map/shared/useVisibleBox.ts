import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { Region } from '@/platform/AppMap.types';
import { calculateBBoxEx, returnMapZoomEx, type Box, type Size } from '@/utils/mapGeometry';

/** Handlers for a map, which tell what it shows each time it comes to rest. Before its first layout nothing is told. */
export function useVisibleBox(onSettled: (box: Box, zoom: number) => void) {
  const size = useRef<Size>(undefined);
  return {
    onMapLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      // In a browser a screen under another one has no size.
      if (layout.width > 0) size.current = layout;
    },
    onRegionChangeComplete(region: Region) {
      if (!size.current) return;
      const zoom = returnMapZoomEx(region, size.current);
      onSettled(calculateBBoxEx(region, zoom, size.current), zoom);
    },
  };
}

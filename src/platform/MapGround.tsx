import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Translator } from '@/i18n/Translator';
import type { AppMapProps, Region } from '@/platform/AppMap.types';
import { Color } from '@/theme/colors';

/** In degrees: what is left free around the places that the map is fitted to. */
const MARGIN = 0.002;

/**
 * Stands where a build has no map. It draws nothing, but gets ready and moves as a map does, so that the searches, cards
 * and buttons around it work.
 */
export const MapGround = ({ ref, initialRegion, style, onLayout, onMapReady, onRegionChangeComplete }: AppMapProps) => {
  const region = useRef(initialRegion);
  const moveTo = (next: Region) => {
    region.current = next;
    onRegionChangeComplete?.(next);
  };

  useImperativeHandle(ref, () => ({
    animateToRegion: (next) => moveTo(next),
    animateCamera: ({ center }) => region.current && moveTo({ ...region.current, ...center }),
    fitToCoordinates(points) {
      if (points.length === 0) return;
      const [latitude, latitudeDelta] = middleAndSpan(points.map((point) => point.latitude));
      const [longitude, longitudeDelta] = middleAndSpan(points.map((point) => point.longitude));
      moveTo({ latitude, longitude, latitudeDelta, longitudeDelta });
    },
    // Nobody looks at a place here that a move could take them away from.
    usedAt: () => 0,
    wasMoved: () => false,
  }));

  const getReady = useEffectEvent(() => onMapReady?.());
  useEffect(() => void getReady(), []);

  return (
    <View style={[styles.ground, style]} onLayout={onLayout}>
      <Text style={styles.text}>{Translator.t('map.noKey')}</Text>
    </View>
  );
};

function middleAndSpan(values: number[]): [number, number] {
  const [least, most] = [Math.min(...values), Math.max(...values)];
  return [(least + most) / 2, most - least + 2 * MARGIN];
}

const styles = StyleSheet.create({
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, backgroundColor: Color.GREY_200 },
  text: { fontSize: 12, textAlign: 'center', color: Color.GREY_700 },
});

import { StyleSheet, View } from 'react-native';

import { ScheduleBusIcon } from '@/components/icons';
import { BaseMarker } from '@/components/map/BaseMarker';
import { Color } from '@/theme/colors';
import type { Coordinates } from '@/utils/coordinates';
import type { Box } from '@/utils/mapGeometry';

export type BusStop = Coordinates & { id: number | string };

/**
 * Those in the visible box or one pan away from it. An island has hundreds of stops, and every marker costs time at
 * every frame, in view or not.
 */
export function stopsAround(stops: readonly BusStop[], [west, south, east, north]: Box) {
  const isNear = (value: number, from: number, to: number) => value > 2 * from - to && value < 2 * to - from;
  return stops.filter(({ latitude, longitude }) => isNear(longitude, west, east) && isNear(latitude, south, north));
}

type Props = { id: number | string; item: Coordinates };

export const BusStopMapMarker = ({ id, item }: Props) => (
  <BaseMarker coordinate={item} identifier={String(id)}>
    <View style={styles.sign}>
      <ScheduleBusIcon style={styles.bus} />
    </View>
    <View style={styles.pole} />
  </BaseMarker>
);

const styles = StyleSheet.create({
  sign: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: Color.ORIENTAL_BLUE_700,
  },
  bus: { width: 12, height: 12, color: Color.WHITE },
  pole: { alignSelf: 'center', width: 3, height: 10, backgroundColor: Color.GREY_700 },
});

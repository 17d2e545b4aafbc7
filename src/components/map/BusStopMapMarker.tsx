import { StyleSheet, View } from 'react-native';

import { ScheduleBusIcon } from '@/components/icons';
import { BaseMarker } from '@/components/map/BaseMarker';
import { Color } from '@/theme/colors';
import type { Coordinates } from '@/utils/coordinates';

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

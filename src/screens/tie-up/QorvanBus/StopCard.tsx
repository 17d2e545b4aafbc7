/*
 * Draws a bus stop as a row in a list, from which one reaches its timetable or its place on the
 * map. The drawing is kept apart from the actions, which `useInjection` builds from the same item.
 * Each action logs its event first and navigates last.
 */
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { MapIcon, ScheduleBusIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import type { StopItem } from '@/screens/tie-up/QorvanBus/stationGroups';
import { ButtonIcon } from '@/screens/tie-up/shared/ButtonIcon';
import { useAppDispatch } from '@/store/hooks';
import { maps } from '@/store/ui/map/slice';
import { Color } from '@/theme/colors';

/**
 * The row and the round button share one action, so a press anywhere but on the timetable button
 * leads to the map. The row has the role `none`, and the button inside carries the label for
 * screen readers.
 */
export const StopCard = ({ item }: { item: StopItem }) => {
  const { onPressMap, onPressTimetable } = useInjection(item);
  return (
    <Touchable testID="bus-stop" role="none" style={styles.row} onPress={onPressMap}>
      <ScheduleBusIcon style={styles.bus} />
      <Text type="Sys/Body3" color="GREY_900" numberOfLines={2} style={styles.name}>
        {item.name}
      </Text>
      <ButtonIcon
        outlined
        label={Translator.t('campaign.siluna.timetable')}
        color={Color.GREY_700}
        onPress={onPressTimetable}
      />
      <Touchable label={Translator.t('a11y.showOnMap')} style={styles.map} onPress={onPressMap}>
        <MapIcon style={styles.mapIcon} />
      </Touchable>
    </Touchable>
  );
};

const useInjection = ({ id, routeName, latitude, longitude }: StopItem) => {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  // Both events carry the route as well as the stop, because a stop that lies on several routes
  // has a row under each, with the same id.
  const params = { route_name: routeName, station_id: id };
  return {
    onPressTimetable() {
      logEvent('siluna_station_ttbl', params);
      // Only the id travels; the page looks up the name and the timetable's address in the store.
      navigate('common', { screen: 'qorvan-bus', params: { id } });
    },
    onPressMap() {
      logEvent('siluna_station_map', params);
      // Switches on the bus flag of the standard map before moving there, so the state is already
      // set when the map comes into view.
      dispatch(maps.standard.actions.setQorvanBus(true));
      navigate('app/map', { screen: 'app/map/main', params: { item: { latitude, longitude }, isShowAll: true } });
    },
  };
};

/**
 * `minHeight` rather than `height` lets a row grow when its name takes two lines. `name` takes the
 * width that the icon and buttons leave.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Color.GREY_300,
  },
  bus: { width: 18, color: Color.GREY_700 },
  name: { flex: 1 },
  map: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: Color.ORIENTAL_BLUE_700,
  },
  mapIcon: { width: 16, color: Color.GREY_50 },
});

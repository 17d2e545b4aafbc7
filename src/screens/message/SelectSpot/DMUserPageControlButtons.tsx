import { View, type StyleProp, type ViewStyle } from 'react-native';
import { ESearchOrderType } from '@/api/enums';
import { Touchable } from '@/components/buttons/Touchable';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { FilterButton } from '@/screens/search/shared/FilterButton';
import { countFilters } from '@/store/filter/filterCondition';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { lists, type FilterType, type ListType } from '@/store/ui/dmUserPage/slice';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

export const CONTROLS_HEIGHT = 44;

const owners = {
  myself: { label: 'general.text.myself', count: 'totalCount', color: 'GREY_900', event: 'filter_myself' },
  user: { label: 'general.text.friend', count: 'userCount', color: 'CORAL_400', event: 'filter_user' },
} as const;

/** Whose list a tab shows, and its filter. */
export const DMUserPageControlButtons = ({ tab, style }: { tab: ListType; style?: StyleProp<ViewStyle> }) => {
  const { list, filterCount, onPressOwner, onPressFilter } = useInjection(tab);
  const ownerButton = (owner: FilterType) => {
    const { label, count, color } = owners[owner];
    const active = list.filterType === owner;
    return (
      <Touchable selected={active} style={styles.owner} onPress={() => onPressOwner(owner)}>
        <Text type="Sys/Caption-Emphasis" color={active ? color : 'GREY_500'}>
          {`${Translator.t(label)} ${list[count]}`}
        </Text>
      </Touchable>
    );
  };
  return (
    <View style={[styles.bar, style]}>
      {ownerButton('myself')}
      <View style={styles.dot} />
      {ownerButton('user')}
      <FilterButton filterType="badge" filterCount={filterCount} style={styles.filter} onPress={onPressFilter} />
    </View>
  );
};

const useInjection = (tab: ListType) => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { userId } = useAppRoute<'direct-message/select-spot/main'>().params;
  const list = useAppSelector(({ ui }) => ui.dmUserPage[tab]);
  return {
    list,
    filterCount: countFilters(list) + Number('orderType' in list && list.orderType !== ESearchOrderType.New),
    onPressOwner(owner: FilterType) {
      logEvent(owners[owner].event, { tab });
      dispatch(lists[tab].setFilterType(owner));
    },
    onPressFilter() {
      logEvent('click_filter', { tab });
      navigation.navigate('direct-message/select-spot/filter-main', { type: tab, userId });
    },
  };
};

const styles = createStyle({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: CONTROLS_HEIGHT,
    paddingLeft: 4,
    paddingRight: 16,
    backgroundColor: Color.GREY_50,
  },
  owner: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 12 },
  dot: { width: 3, height: 3, borderRadius: 2, backgroundColor: Color.GREY_500 },
  filter: { marginLeft: 'auto' },
});

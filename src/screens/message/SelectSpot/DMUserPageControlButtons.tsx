import { View, type StyleProp, type ViewStyle } from 'react-native';
import { ESearchOrderType } from '@/api/enums';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { logEvent } from '@/platform/analytics';
import { FilterButton } from '@/screens/search/shared/FilterButton';
import { ListSwitch } from '@/screens/user-page/shared/ListSwitch';
import { countFilters } from '@/store/filter/filterCondition';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { lists, type FilterType, type ListType } from '@/store/ui/dmUserPage/slice';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

export const CONTROLS_HEIGHT = 44;

const owners = {
  myself: { label: 'general.text.myself', count: 'totalCount', event: 'filter_myself' },
  user: { label: 'general.text.friend', count: 'userCount', event: 'filter_user' },
} as const;

/** Whose list a tab shows, and its filter. */
export const DMUserPageControlButtons = ({ tab, style }: { tab: ListType; style?: StyleProp<ViewStyle> }) => {
  const { list, filterCount, onPressOwner, onPressFilter } = useInjection(tab);
  const choice = (owner: FilterType) => ({
    label: owners[owner].label,
    count: list[owners[owner].count],
    active: list.filterType === owner,
    onPress: () => onPressOwner(owner),
  });
  return (
    <View style={[styles.bar, style]}>
      <ListSwitch first={choice('myself')} second={choice('user')} />
      <FilterButton filterType="badge" filterCount={filterCount} onPress={onPressFilter} />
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
});

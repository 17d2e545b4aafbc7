/*
 * Shows the row of controls over a user's lists: a switch between the full and the matched list,
 * then map, filter and selection buttons. The props name the tab, and `useInjection` reads that
 * tab's slice of the store and returns counts and handlers. Each handler logs its event first,
 * then dispatches or navigates. Nothing is kept here: `isEditting` arrives from the caller, and
 * the select and cancel buttons only dispatch the start and end of a selection.
 */
import { View } from 'react-native';
import { ESearchOrderType } from '@/api/enums';
import { positionOf } from '@/api/replies';
import { Touchable } from '@/components/buttons/Touchable';
import { HeaderButton } from '@/components/headers/HeaderBar';
import { CheckCircleLineIcon, MapLineIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { FilterButton } from '@/screens/search/shared/FilterButton';
import type { TabProps } from '@/screens/user-page/Lists/useSpotsTab';
import { canMessage } from '@/screens/user-page/parts/canMessage';
import { ListSwitch } from '@/screens/user-page/shared/ListSwitch';
import { countFilters } from '@/store/filter/filterCondition';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { beginSelection, endSelection } from '@/store/savedSpots/thunks';
import { maps } from '@/store/ui/map/slice';
import { selectItem, selection } from '@/store/ui/userPage/selectors';
import { lists, type FilterType } from '@/store/ui/userPage/slice';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

/** Under the tab bar, for the tab in view. */
export const ButtonGroup = (props: TabProps) => {
  const { user, isEditting } = props;
  // Under a block the lists are blank, and nothing else tells of them.
  const isLocked = isEditting || user.isBlocking;
  // `all` and `matched` carry the count, active flag and handler that `ListSwitch` takes once a
  // label is added.
  const { all, matched, filterCount, onPressMap, onPressFilter, onPressCheck, onPressCancel } = useInjection(props);
  return (
    <View style={styles.bar}>
      <ListSwitch first={{ label: 'general.term.all', ...all }} second={{ label: 'share.label.common', ...matched }} />
      <HeaderButton
        Icon={MapLineIcon}
        label={Translator.t('a11y.showOnMap')}
        disabled={isLocked}
        onPress={onPressMap}
      />
      <FilterButton filterType="badge" filterCount={filterCount} disabled={isLocked} onPress={onPressFilter} />
      {isEditting && (
        <Touchable hitSlop={12} onPress={onPressCancel}>
          <Text type="Sys/Headline2(2nd)" color="GREY_800">
            {Translator.t('general.btn.cancel')}
          </Text>
        </Touchable>
      )}
      {!isEditting && canMessage(user) && (
        <HeaderButton Icon={CheckCircleLineIcon} label={Translator.t('a11y.selectSpots')} onPress={onPressCheck} />
      )}
    </View>
  );
};

/**
 * Everything here depends on `tab`: the same code serves each list, since the slices and their
 * actions are looked up by its name.
 */
function useInjection({ tab, user }: TabProps) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const list = useAppSelector(({ ui }) => ui.userPage[tab]);
  const first = useAppSelector((state) => selectItem(state, tab));

  // Events from the `pilvo` tab also name the screen; the other tabs send the tab alone.
  const log = (event: string) => logEvent(event, tab === 'pilvo' ? { tab, screen: 'user-page' } : { tab });
  // Builds one side of the switch. Under a block the count is undefined rather than 0, so no
  // number is claimed for a list that is blank. A press on 'matched' logs `filter_matched` and
  // stores that type, which in turn makes this side active.
  const choice = (type: FilterType, count: number) => ({
    count: user.isBlocking ? undefined : count,
    active: list.filterType === type,
    onPress() {
      log(`filter_${type}`);
      dispatch(lists[tab].setFilterType(type));
    },
  });

  // The badge counts a changed order as one more filter: two filters with an order other than
  // `New` give 3. Lists without an `orderType` add 0.
  return {
    all: choice('all', list.totalCount),
    matched: choice('matched', list.matchedCount),
    filterCount: countFilters(list) + Number('orderType' in list && list.orderType !== ESearchOrderType.New),
    // The condition goes into the map's slice before the navigation, so the map screen can read
    // whose list to show from its first render. It carries over the matched choice too. The first
    // item of the list sets the opening region; an empty list leaves it undefined.
    onPressMap() {
      log('click_map');
      const whose = { userId: user.id, userName: user.displayName, isMatched: list.filterType === 'matched' };
      dispatch(maps.userPage.actions.setCondition({ ...whose, filterType: tab }));
      navigation.navigate('common', { screen: 'user-page/map', params: { initialRegion: first && positionOf(first) } });
    },
    // The filter screen gets the tab and the user's id as parameters, not through the store as the
    // map does.
    onPressFilter() {
      log('click_filter');
      navigation.navigate('user-page/filter-main', { type: tab, userId: user.id });
    },
    // Offered only outside editing and where `canMessage` allows it; `onPressCancel` is its
    // counterpart during editing, so the two buttons never show together. Both pass the same
    // `selection`, which ties the end to the selection that was begun.
    onPressCheck() {
      log('click_edit');
      dispatch(beginSelection(selection));
    },
    onPressCancel() {
      log('click_cancel');
      dispatch(endSelection(selection));
    },
  };
}

const styles = createStyle({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 24,
    height: 44,
    paddingLeft: 4,
    paddingRight: 16,
    backgroundColor: Color.GREY_50,
  },
});

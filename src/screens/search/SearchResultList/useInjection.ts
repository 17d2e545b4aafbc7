/*
 * Gathers what the result list shows and the handlers it calls. The search state in the store is
 * the single source: useSearching fills it page by page through usePaging, and the hook derives
 * from it the cards, the overlay and the count. A change of order, opening hours or premium goes
 * through change, which stores the condition and then reloads.
 */
import { createSelector, type Action } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import type { ESearchOrderWithRandomType } from '@/api/enums';
import { useHere } from '@/components/lists/useHere';
import { usePaging } from '@/components/lists/usePaging';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { useClickLog } from '@/components/navigation/useClickLog';
import { logEvent } from '@/platform/analytics';
import { showAllowLocation } from '@/platform/location';
import { toCardItem, type SpotResultCardItem } from '@/screens/search/shared/spotResultCardItem';
import { countFilters } from '@/store/filter/filterCondition';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { selectSpotSearch } from '@/store/ui/search/selectors';
import { actions } from '@/store/ui/search/slice';
import { fetchItems, initOrderType } from '@/store/ui/search/thunks';

/**
 * Memoized, so the cards keep their identity until the items or one of the three place tables
 * change. Without it each run would build new cards and cause needless renders.
 */
const selectCardItems = createSelector(
  [
    (state: RootState) => selectSpotSearch(state).items,
    (state: RootState) => state.entities.regions,
    (state: RootState) => state.entities.areas,
    (state: RootState) => state.entities.stations,
  ],
  (items, regions, areas, stations) => items.map((item) => toCardItem(item, { regions, areas, stations })),
);

export const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const logClick = useClickLog();
  const search = useAppSelector(selectSpotSearch);
  const items = useAppSelector(selectCardItems);
  const { paging, change } = useSearching();
  const currentPosition = useHere(paging.loading);

  // Runs when the screen goes away and calls setInstagrammable without a value. The inner void
  // keeps the cleanup from returning the dispatched action.
  useEffect(() => () => void dispatch(actions.setInstagrammable()), [dispatch]);

  // Further pages have the list's own spinner, and a pull has its own too. The filter searches by itself.
  const isNewSearch = search.outdated || (paging.isFirstPage && !paging.refreshing);
  // True before the first search has finished setting up, whatever is loading. Afterwards page 2
  // loading gives false, as does a pull on page 1, while a reload of page 1 gives true.
  const searching = !search.initialized || (search.loading && isNewSearch);
  // While searching, or after a failure that left no items, the count is passed on as undefined
  // rather than as a number that may not belong to this search.
  const isCountKnown = !searching && !(paging.failed && items.length === 0);

  function onPressItem({ id }: SpotResultCardItem) {
    logClick('spot_card', { spot_id: id });
    navigation.navigate('spot/main', { spotId: id });
  }

  return {
    paging,
    items,
    contents: search.outdated ? undefined : 'found',
    playlists: search.playlists,
    searching,
    currentPosition,
    control: {
      orderType: search.orderType,
      filterCount: countFilters(search),
      isOpenNow: search.isOpenNow,
      loading: search.loading,
      onChangeOrder: (orderType: ESearchOrderWithRandomType) => change(actions.setOrderType({ orderType })),
      onChangeOpenNow: (isOpenNow: boolean) => change(actions.setIsOpenNow(isOpenNow)),
      onPressFilter: () => navigation.navigate('app/search/filter-main'),
    },
    premium: {
      isPremium: search.isPremium,
      count: isCountKnown ? search.count : undefined,
      onPress: (isPremium: boolean) => change(actions.setIsPremium(isPremium)),
    },
    onPressItem,
  };
};

/** Runs each search that is prepared, also while the list is already open. */
function useSearching() {
  const dispatch = useAppDispatch();
  const { name: screen, params } = useAppRoute<'app/search/result-list'>();
  const search = useAppSelector(selectSpotSearch);

  const load = async (page: number) => {
    // Read from the render that made this function, so it keeps its value across the awaits below.
    // The order type is awaited before the first fetch, which may depend on it.
    const isFirstSearch = !search.initialized;
    if (isFirstSearch) await dispatch(initOrderType());
    if (page > 1) logEvent('onend_reached', { screen, next_page: page });
    const result = await dispatch(fetchItems(page));
    // Only what the user has pressed asks for the position.
    if (result === 'geo_error' && page === 1 && !isFirstSearch) showAllowLocation();
    // Just the value false counts as failed; 'geo_error' therefore returns true.
    return result !== false;
  };

  const paging = usePaging({
    list: search,
    load,
    reloadOn: `${search.searchNumber} ${params?.reload}`,
    // Logs the pull; the loading itself runs through load.
    onRefresh: () => logEvent('refresh', { screen }),
  });

  return {
    paging,
    /** Searches again after a change of the condition. */
    change(action: Action) {
      // The condition must be in the store before the reload starts, or the search would run with
      // the old one.
      dispatch(action);
      return paging.reload();
    },
  };
}

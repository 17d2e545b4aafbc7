import { useEffect } from 'react';
import { DiscoverySearchType } from '@/api/enums';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useDiscardQuestion } from '@/components/page/useDiscardQuestion';
import { logEvent } from '@/platform/analytics';
import { findUser, showAllowLocation } from '@/platform/location';
import { feedNames } from '@/store/discovery/selectors';
import { confirm, search, undo } from '@/store/discovery/thunks';
import { followPrefecture, restartTimeline } from '@/store/home/thunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { voidRequests } from '@/store/requests';
import type { RootState } from '@/store/store';
import { orTell } from '@/store/tell';
import { updateUser } from '@/store/user/thunks';
import { useIsOpen } from '@/utils/useIsOpen';
import { useOneAtATime } from '@/utils/useOneAtATime';

const feeds = Object.values(feedNames);

/** A rating alone is not worth the question. */
function selectIsChange({ discovery, user }: RootState) {
  const { basic, geometry, currentRegion } = discovery;
  const pairs = [
    [basic.searchType, basic.tempSearchType],
    [geometry.filter.distanceType, geometry.filter.tempDistanceType],
    [user.user.current_region_id, currentRegion.filter.tempRegionId],
    [currentRegion.filter.areaIds, currentRegion.filter.tempAreaIds],
    ...feeds.map((name) => [discovery[name].filter.genreIds, discovery[name].filter.tempGenreIds]),
  ];
  return pairs.some(([applied, edited]) => String(applied) !== String(edited));
}

export function useInjection() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const isOpen = useIsOpen();
  const [oneAtATime, saving] = useOneAtATime();
  const [leave] = useDiscardQuestion(useAppSelector(selectIsChange), saving);
  const loading = useAppSelector(({ discovery }) => feeds.some((name) => discovery[name].result.loading));
  const searchType = useAppSelector(({ discovery }) => discovery.basic.tempSearchType);
  const regionId = useAppSelector(({ discovery }) => discovery.currentRegion.filter.tempRegionId);
  const storedRegionId = useAppSelector(({ user }) => user.user.current_region_id);

  // The deck may still be looking for a position, and would then change the feed under the edits.
  useEffect(() => voidRequests('discovery/searchType'), []);
  useEffect(() => () => dispatch(undo()), [dispatch]);

  const save = async () => {
    if (searchType === DiscoverySearchType.Geometry) {
      const position = await findUser(isOpen);
      if (!isOpen()) return;
      if (!position) return showAllowLocation();
    }
    // The feeds take the prefecture from the user's record: its areas may come into force only after it.
    if (regionId !== storedRegionId) {
      if (!(await dispatch(orTell(updateUser({ current_region_id: regionId }))))) return;
      // The other edits went with the screen, but the prefecture is stored.
      if (!isOpen()) return dispatch(followPrefecture(regionId));
      dispatch(restartTimeline());
    }
    dispatch(confirm());
    logEvent('save_swipe_setting');
    dispatch(search());
    leave();
  };

  return { loading, saving, onPressBack: () => navigation.goBack(), onPressSave: () => oneAtATime(save) };
}

import type { DiscoverySearchType } from '@/api/enums';
import { selectActiveResult } from '@/store/discovery/selectors';
import { actions } from '@/store/discovery/slice';
import { clearDisplayedItems, followUser, searchByActiveType } from '@/store/discovery/thunks';
import type { AppThunk } from '@/store/store';

/** Turns to another feed. The one that is left forgets the cards passed, so that it goes on at the next one later. */
export const changeSearchType =
  (type: DiscoverySearchType, passedCards: number): AppThunk =>
  (dispatch, getState) => {
    dispatch(clearDisplayedItems(passedCards));
    dispatch(actions.basic.setTempSearchType(type));
    dispatch(actions.basic.confirm());
    // A feed that failed gets another try: the near feed, say, if the location was allowed only after the start.
    const { items, failed, loading } = selectActiveResult(getState());
    if (failed && !loading && items.length === 0) dispatch(searchByActiveType(1));
    else dispatch(followUser());
  };

import type { DiscoverySearchType } from '@/api/enums';
import { actions } from '@/store/discovery/slice';
import { clearDisplayedItems } from '@/store/discovery/thunks';
import type { AppThunk } from '@/store/store';

/** Turns to another feed. The one that is left forgets the cards passed, so that it goes on at the next one later. */
export const changeSearchType =
  (type: DiscoverySearchType, passedCards: number): AppThunk =>
  (dispatch) => {
    dispatch(clearDisplayedItems(passedCards));
    dispatch(actions.basic.setTempSearchType(type));
    dispatch(actions.basic.confirm());
  };

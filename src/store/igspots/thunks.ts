import { create } from '@/api/client';
import { withId } from '@/api/replies';
import { actions } from '@/store/igspots/slice';
import { beginRequest } from '@/store/requests';
import type { AppThunk } from '@/store/store';
import { tellError } from '@/store/tell';

/** Tells the user of a failure, and answers false then. */
export const fetchIgspot =
  (id: number): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const isCurrent = beginRequest(`igspots/${id}`);
    try {
      const { data } = await create().IgSpot.getIgSpot(id);
      if (isCurrent()) dispatch(actions.setRecords([withId(data)]));
      return true;
    } catch (error) {
      dispatch(tellError(error));
      return false;
    }
  };

import { create } from '@/api/client';
import { itemsOf } from '@/api/replies';
import { logEvent } from '@/platform/analytics';
import { fetchWithMissed } from '@/store/loadPage';
import { convertMatchingUser } from '@/store/matching/records';
import { actions, matches } from '@/store/matching/slice';
import { beginRequest, joinRequests, voidRequests } from '@/store/requests';
import type { AppThunk } from '@/store/store';

/**
 * Unlike `loadPage`, where the newest first page wins, the first result does here: if each poll voided the one before,
 * a backend that takes longer than the polls' interval would never be heard.
 */
export const fetchMatches =
  (page = 1): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isPoll = getState().matching.status === 'processing';
    const isCurrent = isPoll ? joinRequests(matches.name) : beginRequest(matches.name, page);
    let isProcessing = false;
    const fetchPage = async (at: number) => {
      const { data } = await create().Matching.fetchMatchingUsers(at);
      isProcessing = data.result === 'processing';
      const records = isProcessing ? [] : itemsOf(data.items, convertMatchingUser);
      // The last page is the first that brings nobody.
      return { records, nextPage: records.length };
    };
    dispatch(actions.setLoading(true));
    try {
      const { records: users, nextPage } = await fetchWithMissed(matches, page, fetchPage, isCurrent);
      if (!isCurrent()) return true;
      if (isProcessing) {
        dispatch(actions.setStatus('processing'));
      } else {
        if (page === 1) logEvent('matching_nums', { is_zero: users.length === 0 });
        // A match doesn't tell whether it is followed: one that comes again would lose its mark.
        const isNew = ({ id }: { id: number }) => !getState().matching.recordIds.includes(id);
        dispatch(page === 1 ? actions.setRecords(users) : actions.addRecords(users.filter(isNew)));
        dispatch(actions.setQuery({ page, hasNext: Boolean(nextPage) }));
        dispatch(actions.setStatus('success'));
        voidRequests(matches.name);
      }
      dispatch(actions.setLoading(false));
      return true;
    } catch (error) {
      if (!isCurrent()) return true;
      if (error instanceof Error) dispatch(actions.setError(error.message));
      dispatch(actions.setLoading(false));
      return false;
    }
  };

/** The next opening waits for a result of its own, whatever is still under way. */
export const clearStatus = (): AppThunk => (dispatch) => {
  voidRequests(matches.name);
  dispatch(actions.setLoading(false));
  dispatch(actions.setStatus('processing'));
};

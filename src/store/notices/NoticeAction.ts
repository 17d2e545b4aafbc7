/*
 * Fetches the first page of two kinds of notices and marks them as read, with the store changed
 * only after the backend's answer. Fetches go through `load` and marks through `mark`; both catch
 * a failed request, so a caller can't tell from the promise whether it worked. The two work under
 * shared request names, and a fetch checks before storing whether its reply is still current.
 */
import type { Action } from '@reduxjs/toolkit';
import type { AxiosResponse } from 'axios';
import { create } from '@/api/client';
import type { NoticeList } from '@/api/operations/notice';
import { convertEach, numberOf, recordOf, withId } from '@/api/replies';
import { actions, ActionTypes } from '@/store/notices/slice';
import { asChange, beginRequest } from '@/store/requests';
import type { AppDispatch, AppThunk } from '@/store/store';
import { tellError } from '@/store/tell';

/**
 * `load` begins its requests under `store.type`, which is one of these same strings, so `mark` has
 * to name the lists by them to reach those requests.
 */
const { FETCH_EVERYONE_NOTICES: EVERYONE, FETCH_PERSONAL_NOTICES: PERSONAL } = ActionTypes;

/** Loads and marks notices for a screen, which keeps one of these as long as it lives. */
export class NoticeAction {
  constructor(private dispatch: AppDispatch) {}

  fetchEveryoneNotices = (silent = false) =>
    this.dispatch(load(actions.fetchEveryoneNotices, () => create().Notice.fetchEveryoneNotices(1), silent));

  fetchPersonalNotices = (silent = false) =>
    this.dispatch(load(actions.fetchPersonalNotices, () => create().Notice.fetchPersonalNotices(1), silent));

  /**
   * Names both lists, as the reply has the unread counts of both; a missing count becomes 0.
   */
  readNotice = (noticeId: number) =>
    this.dispatch(
      mark([EVERYONE, PERSONAL], async () => {
        const counts = recordOf((await create().Notice.readNotice(noticeId)).data);
        return actions.readNotice({
          noticeId,
          everyoneNoticesUnreadCount: numberOf(counts.everyone_unread_count) ?? 0,
          personalNoticesUnreadCount: numberOf(counts.personal_unread_count) ?? 0,
        });
      }),
    );

  readAllEveryoneNotices = () =>
    this.dispatch(
      mark([EVERYONE], async () => {
        await create().Notice.readAllEveryoneNotices();
        return actions.readAllEveryoneNotices();
      }),
    );

  readAllPersonalNotices = () =>
    this.dispatch(
      mark([PERSONAL], async () => {
        await create().Notice.readAllPersonalNotices();
        return actions.readAllPersonalNotices();
      }),
    );
}

const load =
  (
    store: typeof actions.fetchEveryoneNotices | typeof actions.fetchPersonalNotices,
    request: () => Promise<AxiosResponse<NoticeList>>,
    silent: boolean,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isCurrent = beginRequest(store.type);
    try {
      const { items, unread_count } = recordOf((await request()).data);
      const loaded = { notices: convertEach(items, withId), unread_count: numberOf(unread_count) ?? 0 };
      // A failed or outdated fetch leaves the notices that are already stored.
      if (isCurrent()) dispatch(store(loaded));
    } catch (error) {
      if (!silent) dispatch(tellError(error));
    }
  };

/** `lists` are those that hold the notices. */
const mark =
  (lists: string[], request: () => Promise<Action>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      // The request is awaited before the dispatch: if it fails, only the error is dispatched, and
      // the notices stay as they were.
      dispatch(asChange(lists, await request()));
    } catch (error) {
      dispatch(tellError(error));
    }
  };

import { createAction, createReducer, type ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { create } from '@/api/client';
import { EFollowResult } from '@/api/enums';
import { normalise, type EntityRecord, type RecordKey } from '@/store/entities/tables';
import { loadPage, type Page } from '@/store/loadPage';
import { pagedList, type PaginatedState } from '@/store/paginatedList';
import { succeeds } from '@/store/requests';
import { followChanged } from '@/store/share/followChanges';
import type { ListedUser } from '@/store/share/records';
import type { AppDispatch, AppThunk } from '@/store/store';

export type UserTable =
  'followingResults' | 'unfollowingResults' | 'followerResults' | 'followRequests' | 'matchingUsers';

/** Sends a change and, once the backend has taken it, shows it to the user who sent it. Says whether it worked. */
export const sendChange =
  <Reply>(
    send: () => Promise<Reply>,
    show: (dispatch: AppDispatch, reply: Reply) => void,
  ): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    succeeds(async () => show(dispatch, await send()));

/** A paged list of people with a table of its own: a change made in one list reaches the others when they fetch. */
export function userList<T extends UserTable>(prefix: string, table: T) {
  const list = pagedList(prefix, table, { plainTypes: true });
  const actions = {
    ...list.actions,
    replaceRecord: createAction(`${prefix}/replaceRecord`, (record: EntityRecord<T>) => ({
      payload: normalise(table, [record]),
    })),
    removeUser: createAction<RecordKey>(`${prefix}/removeUser`),
  };

  const addCases = <S extends PaginatedState>(builder: ActionReducerMapBuilder<S>) =>
    list.addCases(builder).addCase(actions.removeUser, (state, { payload }) => {
      state.recordIds = state.recordIds.filter((id) => String(id) !== String(payload));
    });

  let departures = 0;
  let madeUpFor = 0;
  /** To be called when somebody may have left the backend's list: all behind them have then moved up by one. */
  const noteDeparture = () => void (departures += 1);

  /** After departures the pages before this one are fetched with it, or those who moved up into them would be missed. */
  async function fetchUpTo<Reply>(page: number, fetchPage: (page: number) => Promise<Reply>) {
    const noted = departures;
    const first = Math.max(1, page - (noted - madeUpFor));
    const pages = await Promise.all(Array.from({ length: page - first + 1 }, (_, index) => fetchPage(first + index)));
    madeUpFor = noted;
    return pages;
  }

  const load = (page: number, fetchPage: (page: number) => Promise<Page<EntityRecord<T>>>) =>
    loadPage(list, page, async () => {
      const pages = await fetchUpTo(page, fetchPage);
      return {
        records: pages.flatMap(({ records }) => records),
        nextPage: pages.at(-1)?.nextPage,
        also: pages.flatMap(({ also = [] }) => also),
      };
    });

  const mark =
    (id: number, change: Partial<ListedUser> | Partial<EntityRecord<T>>): AppThunk =>
    (dispatch, getState) => {
      const record = getState().entities[table][id] as EntityRecord<T> | undefined;
      if (record) dispatch(actions.replaceRecord({ ...record, ...change }));
    };

  const setFollowing =
    (id: number, isFollowing: boolean): AppThunk =>
    (dispatch) => {
      noteDeparture();
      dispatch(mark(id, { isFollowing }));
      dispatch(followChanged('following'));
    };

  /** A refusal is an answer too: it changes nothing, and is no failure. */
  const follow = (user_id: number) =>
    sendChange(
      () => create().Follow.follow({ user_id }),
      (dispatch, { data }) => {
        if (data.result === EFollowResult.success) dispatch(setFollowing(user_id, true));
        if (data.result === EFollowResult.request) dispatch(mark(user_id, { isRequesting: true }));
      },
    );

  const unfollow = (user_id: number) =>
    sendChange(
      () => create().Follow.unfollow({ user_id }),
      (dispatch) => dispatch(setFollowing(user_id, false)),
    );

  const remove =
    (id: number): AppThunk =>
    (dispatch) => {
      noteDeparture();
      dispatch(actions.removeUser(id));
    };

  const { name, initialState } = list;
  const reducer = createReducer(initialState, addCases);
  return {
    name,
    table,
    initialState,
    actions,
    addCases,
    reducer,
    fetchUpTo,
    load,
    noteDeparture,
    mark,
    remove,
    follow,
    unfollow,
  };
}

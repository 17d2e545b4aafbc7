import { createAction } from '@reduxjs/toolkit';
import { create } from '@/api/client';
import { EFollowResult } from '@/api/enums';
import { normalise, type EntityRecord } from '@/store/entities/tables';
import { pagedList } from '@/store/paginatedList';
import { followChanged } from '@/store/share/followChanges';
import type { ListedUser } from '@/store/share/records';
import type { AppThunk } from '@/store/store';
import { orTell } from '@/store/tell';

export type UserTable =
  'followingResults' | 'unfollowingResults' | 'followerResults' | 'followRequests' | 'matchingUsers';

/** A paged list of people with a table of its own: a change made in one list reaches the others when they fetch. */
export function userList<T extends UserTable>(prefix: string, table: T) {
  const list = pagedList(prefix, table, { plainTypes: true, removal: 'removeUser' });
  const actions = {
    ...list.actions,
    replaceRecord: createAction(`${prefix}/replaceRecord`, (record: EntityRecord<T>) => ({
      payload: normalise(table, [record]),
    })),
  };

  const mark =
    (id: number, change: Partial<ListedUser> | Partial<EntityRecord<T>>): AppThunk =>
    (dispatch, getState) => {
      const record = getState().entities[table][id] as EntityRecord<T> | undefined;
      if (record) dispatch(actions.replaceRecord({ ...record, ...change }));
    };

  const setFollowing =
    (id: number, isFollowing: boolean): AppThunk =>
    (dispatch) => {
      dispatch(mark(id, { isFollowing }));
      dispatch(followChanged('following'));
    };

  /** A refusal is an answer too: it changes nothing, and is no failure. */
  const follow = (user_id: number) =>
    orTell(async (dispatch) => {
      const { data } = await create().Follow.follow({ user_id });
      if (data.result === EFollowResult.success) dispatch(setFollowing(user_id, true));
      if (data.result === EFollowResult.request) dispatch(mark(user_id, { isRequesting: true }));
    });

  const unfollow = (user_id: number) =>
    orTell(async (dispatch) => {
      await create().Follow.unfollow({ user_id });
      dispatch(setFollowing(user_id, false));
    });

  return { ...list, actions, mark, follow, unfollow };
}

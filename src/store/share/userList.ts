import { createAction } from '@reduxjs/toolkit';
import { normalise, type EntityRecord } from '@/store/entities/tables';
import { pagedList } from '@/store/paginatedList';
import type { ListedUser } from '@/store/share/records';
import type { AppThunk } from '@/store/store';

export type UserTable =
  'followingResults' | 'unfollowingResults' | 'followerResults' | 'followRequests' | 'matchingUsers';

/** A paged list of people with a table of its own. */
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

  return { ...list, actions, mark };
}

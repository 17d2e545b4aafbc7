import { createAction } from '@reduxjs/toolkit';
import { ESearchOrderType } from '@/api/enums';
import { recordsAction } from '@/store/entities/tables';
import { orderReducer } from '@/store/filter/filterCondition';
import { withoutKey } from '@/store/paginatedList';
import { oneOf } from '@/store/persistence';
import { savedList } from '@/store/savedSpots/savedList';

export type ListName = 'pilvo' | 'visited';

/** Three of each list's action types have a capitalised prefix, unlike the others. */
function ownList(path: string, capitalised: string) {
  const list = savedList({
    prefix: path,
    types: {
      setGoogleMapRating: `${capitalised}/setGoogleMapRating`,
      setGenres: `${capitalised}/setGenres`,
      deleteGenres: `${capitalised}/deleteGenres`,
    },
    table: 'lightSpots',
    counts: { count: 0 },
  });
  const actions = {
    ...list.actions,
    updateRecord: recordsAction(`${path}/updateRecord`, 'lightSpots'),
    moveToTop: createAction<string>(`${path}/moveToTop`),
  };
  const reducer = list.createReducer({}, (builder) =>
    builder.addCase(actions.moveToTop, (state, { payload }) => {
      // A list may have been emptied, or filtered anew, since the entry was pinned.
      if (state.recordIds.includes(payload)) state.recordIds = [payload, ...withoutKey(state.recordIds, payload)];
    }),
  );
  return { ...list, actions, reducer };
}

/** The user's want-to-go and visited lists, whole or as far as a folder holds them, and the order of the visited one. */
export function ownLists(path: string, capitalised: string) {
  const pilvo = ownList(`${path}/pilvo`, `${capitalised}/pilvo`);
  const visited = ownList(`${path}/visited`, `${capitalised}/visited`);
  const visitedPersistent = {
    setOrderType: createAction<ESearchOrderType>(`${path}/visitedPersistent/setOrderType`),
    confirm: createAction(`${path}/visitedPersistent/confirm`),
    undo: createAction(`${path}/visitedPersistent/undo`),
    clear: createAction(`${path}/visitedPersistent/clear`),
  };
  return {
    pilvo,
    visited,
    visitedPersistent,
    reducers: { pilvo: pilvo.reducer, visited: visited.reducer, visitedPersistent: orderReducer(visitedPersistent) },
  };
}

const isOrder = oneOf(Object.values(ESearchOrderType));

export const storedOrder = { 'visitedPersistent.orderType': isOrder, 'visitedPersistent.tempOrderType': isOrder };

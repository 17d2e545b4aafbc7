/*
 * Keeps the picker's state: the checked items, the partner's id and two tabs. Each tab is one flat
 * object in which the user's own list, the partner's list and the filter stand side by side.
 * `setPartner` is handled by both tabs and by `partnerId`, so one dispatch changes the id and
 * empties the partner's lists together, while the user's own lists stay.
 */
import { combineReducers, createAction, createReducer } from '@reduxjs/toolkit';
import { savedList } from '@/store/savedSpots/savedList';
import { secondList } from '@/store/savedSpots/secondList';
import { selectionSlice } from '@/store/savedSpots/selection';

export type ListType = 'pilvo' | 'visited';

/** Whose list the picker shows. */
export type FilterType = 'myself' | 'user';

const PREFIX = 'UI/DMUserPage';

export const basic = selectionSlice(`${PREFIX}/basic`, 'clearCheckItems');

/** Whose lists stand beside the user's own from now on. Those of the partner before are emptied. */
export const setPartner = createAction<number>(`${PREFIX}/setPartner`);

/** One tab of the picker: the user's list and the partner's under one filter. */
function pickerList<Order extends boolean>(type: ListType, order: Order) {
  const prefix = `${PREFIX}/${type}`;
  const own = savedList({
    prefix,
    order,
    types: { clear: `${prefix}/clearCondition` },
    table: 'lightSpots',
    counts: { totalCount: 0 },
  });
  const partner = secondList(prefix, 'user');
  const setFilterType = createAction<FilterType>(`${prefix}/setFilterType`);
  const setUserCount = createAction<{ userCount: number }>(`${prefix}/setUserCount`);
  // Serves as the starting state and as the reset, so a list emptied by `setPartner` looks like
  // one that was never loaded: no records and a count of 0.
  const withoutPartner = () => ({ ...partner.initialState(), userCount: 0 });

  const reducer = own.createReducer({ ...withoutPartner(), filterType: 'myself' as FilterType }, (builder) =>
    partner
      .addCases(builder)
      .addCase(setFilterType, (state, { payload }) => void Object.assign(state, { filterType: payload }))
      .addCase(setUserCount, (state, { payload }) => void Object.assign(state, payload))
      .addCase(setPartner, (state) => void Object.assign(state, withoutPartner())),
  );
  // What `loadCounts` needs to fill `userCount`. The count has a request name of its own beside
  // the page's, so a change of partner has to void both. Its errors go through the own list's
  // `setError`.
  const partnerCount = {
    countName: `${partner.name}/count`,
    actions: { setCount: setUserCount, setError: own.actions.setError },
  };
  return { own, partner, partnerCount, setFilterType, reducer };
}

export const lists = { pilvo: pickerList('pilvo', false), visited: pickerList('visited', true) };

/**
 * `partnerId` is 0 until a partner is chosen.
 */
export const reducer = combineReducers({
  basic: createReducer(basic.initialState, basic.addCases),
  partnerId: createReducer(0, (builder) => builder.addCase(setPartner, (_, { payload }) => payload)),
  pilvo: lists.pilvo.reducer,
  visited: lists.visited.reducer,
});

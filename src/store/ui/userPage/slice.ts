import { combineReducers, createAction, createReducer } from '@reduxjs/toolkit';
import type { ESearchOrderType } from '@/api/enums';
import { initialFilterCondition, type TempFilterCondition } from '@/store/filter/filterCondition';
import { initialState as noPages } from '@/store/paginatedList';
import { savedList } from '@/store/savedSpots/savedList';
import { secondList } from '@/store/savedSpots/secondList';
import { selectionSlice } from '@/store/savedSpots/selection';

export type TabName = 'pilvo' | 'visited';

/** All of the other user's spots, or those that the signed-in user has too. */
export type FilterType = 'all' | 'matched';

export type ListCondition = Pick<
  TempFilterCondition,
  'regionId' | 'defaultRegionId' | 'genreIds' | 'areaIds' | 'googleMapRating'
> & { orderType?: ESearchOrderType };

/** Several user pages can be open, one in each stack. The state holds the lists of one of them. */
export interface Holder {
  pageId: string;
  userId: number;
}

const PREFIX = 'UI/UserPage';

export const setHolder = createAction<Holder | null>(`${PREFIX}/setHolder`);

export const basic = selectionSlice(`${PREFIX}/basic`, 'clearCheckedItems');

const tempOf = (field: string) => `temp${field.charAt(0).toUpperCase()}${field.slice(1)}`;

/** One tab: both versions of its list, under one filter. */
function tabList<Order extends boolean>(tab: TabName, order: Order) {
  const prefix = `${PREFIX}/${tab}`;
  const counts = { totalCount: 0, matchedCount: 0 };
  const types = { clear: `${prefix}/clearCondition` };
  const all = savedList({ prefix, order, types, counts, table: 'lightSpotsForUser' });
  const matched = secondList(prefix, 'matched');
  const setFilterType = createAction<FilterType>(`${prefix}/setFilterType`);
  /** Sets what is applied and its edit copy alike. */
  const initCondition = createAction<ListCondition>(`${prefix}/initCondition`);
  /** Empties the tab for the next page. The order and the prefecture that the filter offers stay. */
  const clear = createAction(`${prefix}/clear`);
  const more = () => ({ ...matched.initialState(), filterType: 'all' as FilterType });

  const reducer = all.createReducer(more(), (builder) =>
    matched
      .addCases(builder)
      .addCase(setFilterType, (state, { payload }) => void Object.assign(state, { filterType: payload }))
      .addCase(initCondition, (state, { payload }) => {
        const copies = Object.entries(payload).map(([field, value]) => [tempOf(field), value]);
        Object.assign(state, payload, Object.fromEntries(copies), { tempAreaLabels: [] });
      })
      .addCase(clear, (state) => {
        const { defaultRegionId } = state as TempFilterCondition;
        const kept = { defaultRegionId, tempDefaultRegionId: defaultRegionId };
        Object.assign(state, noPages(), more(), counts, initialFilterCondition(), kept);
      }),
  );
  return { all, matched, setFilterType, initCondition, clear, reducer };
}

export const lists = { pilvo: tabList('pilvo', false), visited: tabList('visited', true) };

export const uiUserPageReducer = combineReducers({
  holder: createReducer<Holder | null>(null, (builder) => builder.addCase(setHolder, (_, { payload }) => payload)),
  basic: createReducer(basic.initialState, basic.addCases),
  pilvo: lists.pilvo.reducer,
  visited: lists.visited.reducer,
});

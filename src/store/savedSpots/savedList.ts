import { createAction, createReducer, type ActionReducerMapBuilder, type Reducer } from '@reduxjs/toolkit';
import { filterCondition } from '@/store/filter/filterCondition';
import { pagedList, type PaginatedState } from '@/store/paginatedList';

/** The user's own entries, and those of other users. */
export type LightSpotTable = 'lightSpots' | 'lightSpotsForUser';

type SavedListOptions<Counts, Order extends boolean> = Parameters<typeof filterCondition<Order>>[0] & {
  table: LightSpotTable;
  /** The fields that `setCount` sets, as they start: `{ count: 0 }`. */
  counts: Counts;
};

/**
 * The slice of a want-to-go or visited list: its pages, its counts and its filter. It is ready for `loadPage`,
 * `loadCounts` and the filter kit.
 */
export function savedList<Counts extends Record<string, number>, Order extends boolean = false>({
  table,
  counts,
  ...options
}: SavedListOptions<Counts, Order>) {
  const pages = pagedList(options.prefix, table, { plainTypes: true });
  const filter = filterCondition<Order>(options);
  const setCount = createAction<Partial<Counts>>(`${options.prefix}/setCount`);
  const initialState = () => ({ ...pages.initialState(), ...filter.initialState(), ...counts });
  type State = ReturnType<typeof initialState>;

  return {
    name: pages.name,
    table: pages.table,
    /** The name of the requests for the counts, which run beside those for pages. */
    countName: `${pages.name}/count`,
    actions: { ...pages.actions, ...filter.actions, setCount },
    initialState,
    /** The list's reducer, with whatever further fields and actions it has. */
    createReducer: <More extends object = object>(
      more?: More,
      addCases?: (builder: ActionReducerMapBuilder<State & More>) => unknown,
    ): Reducer<State & More> =>
      filter.extend(
        createReducer(
          () => ({ ...initialState(), ...more }) as State & More,
          (builder) => {
            pages.addCases(builder as ActionReducerMapBuilder<State & More & PaginatedState>);
            builder.addCase(setCount, (state, { payload }) => void Object.assign(state, payload));
            addCases?.(builder);
          },
        ),
      ),
  };
}

import { createAction, type ActionReducerMapBuilder } from '@reduxjs/toolkit';
import type { SpotSearchItem } from '@/api/operations/spot';
import { actions as evaluates } from '@/store/evaluates/slice';
import type { Pageable } from '@/store/loadPage';
import type { Coordinates } from '@/utils/coordinates';
import { uniqueById } from '@/utils/lists';

interface ResultPage {
  items: SpotSearchItem[];
  page: number;
  hasNext: boolean;
  /** The total over all pages. */
  count: number;
}

/** What every search for spots holds: the app's own, and those of a plan's editor. */
export interface FoundSpots extends ResultPage {
  loading: boolean;
  /** The items were not found under the condition as it stands. */
  outdated: boolean;
  /** Where the user was when the nearest were asked for. */
  askedFrom?: Coordinates;
}

export const noItems = (): ResultPage => ({ items: [], page: 1, hasNext: false, count: 0 });

const NO_MARK = { visited: false, like_type: undefined, review_rate: undefined };

/** The actions and reducer cases of one search's results. `typeOf` gives the type of the action with that name. */
export function foundSpots(typeOf: (name: string) => string) {
  const actions = {
    setItems: createAction<ResultPage>(typeOf('setItems')),
    appendItems: createAction<ResultPage>(typeOf('appendItems')),
    /** After a first page that didn't come: items that are `outdated` must not pass for its result. */
    dropOutdatedItems: createAction(typeOf('dropOutdatedItems')),
    setLoading: createAction<boolean>(typeOf('setLoading')),
    setAskedFrom: createAction<Coordinates | undefined>(typeOf('setAskedFrom')),
  };

  function addCases<S extends FoundSpots>(builder: ActionReducerMapBuilder<S>) {
    (builder as unknown as ActionReducerMapBuilder<FoundSpots>)
      .addCase(actions.setItems, (state, { payload }) => ({
        ...state,
        ...payload,
        items: uniqueById(payload.items),
        outdated: false,
      }))
      .addCase(actions.appendItems, (state, { payload }) => ({
        ...state,
        ...payload,
        items: uniqueById([...state.items, ...payload.items]),
      }))
      .addCase(actions.dropOutdatedItems, (state) => (state.outdated ? { ...state, ...noItems() } : state))
      .addCase(actions.setLoading, (state, { payload }) => ({ ...state, loading: payload }))
      .addCase(actions.setAskedFrom, (state, { payload }) => ({ ...state, askedFrom: payload }))
      .addCase(evaluates.clearRecord, (state, { payload }) => {
        for (const item of state.items) if (item.id === payload) Object.assign(item, NO_MARK);
      })
      .addCase(evaluates.clearLikes, (state) => {
        for (const item of state.items) item.like_type = undefined;
      });
    return builder;
  }

  return { actions, addCases };
}

type Actions = ReturnType<typeof foundSpots>['actions'];

/** A search as `loadPage` takes it. `count` stands where a later page's reply tells none. */
export const pageableOf = (name: string, actions: Actions, count: number): Pageable<SpotSearchItem> => ({
  name,
  actions: {
    setLoading: actions.setLoading,
    setRecords: (items, query) => actions.setItems({ items, count: items.length, ...query }),
    addRecords: (items, query) => actions.appendItems({ items, count, ...query }),
  },
});

import { createAction, type ActionReducerMapBuilder } from '@reduxjs/toolkit';
import type { SpotSearchItem } from '@/api/operations/spot';
import { filterCondition, type TempFilterCondition } from '@/store/filter/filterCondition';
import type { Coordinates } from '@/utils/coordinates';
import { uniqueById } from '@/utils/lists';

interface ResultPage {
  items: SpotSearchItem[];
  page: number;
  hasNext: boolean;
  /** Of all pages together. */
  count: number;
}

interface Results extends ResultPage {
  loading: boolean;
  /** The items were not found under the condition as it stands. */
  outdated: boolean;
  /** Curated picks only. */
  isPremium: boolean;
  /** It stays when the spot is no longer among the items. */
  selectedId: number | undefined;
}

/** What both searches for a schedule item's spot hold. Distances are measured from the coordinates. */
export type SpotResults = TempFilterCondition & Results & Partial<Coordinates>;

const noItems = (): ResultPage => ({ items: [], page: 1, hasNext: false, count: 0 });

export const noResults = (): Results => ({
  ...noItems(),
  loading: false,
  outdated: true,
  isPremium: true,
  selectedId: undefined,
});

/** What a `confirm` does besides applying the edits. */
export const confirmed = { selectedId: undefined, outdated: true };

/** One such search: its action types are `prefix/name`, unless `types` says otherwise. */
export function spotResults(prefix: string, types: Record<string, string> = {}) {
  const filter = filterCondition({ prefix, types });
  const action = <Payload = void>(name: string) => createAction<Payload>(types[name] ?? `${prefix}/${name}`);
  const actions = {
    ...filter.actions,
    setItems: action<ResultPage>('setItems'),
    appendItems: action<ResultPage>('appendItems'),
    /** After a first page that didn't come: items that are `outdated` must not pass for its result. */
    dropOutdatedItems: action('dropOutdatedItems'),
    setLoading: action<boolean>('setLoading'),
    setIsPremium: action<boolean>('setIsPremium'),
    setSelectedId: action<number>('setSelectedId'),
    setCurrentCoordinate: action<Partial<Coordinates>>('setCurrentCoordinate'),
  };

  function addCases<S extends SpotResults>(builder: ActionReducerMapBuilder<S>) {
    (builder as unknown as ActionReducerMapBuilder<SpotResults>)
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
      .addCase(actions.setIsPremium, (state, { payload }) => ({ ...state, isPremium: payload, outdated: true }))
      .addCase(actions.setSelectedId, (state, { payload }) => ({ ...state, selectedId: payload }))
      .addCase(actions.setCurrentCoordinate, (state, { payload }) => ({ ...state, ...payload }));
    return builder;
  }

  return { name: prefix, actions, addCases, extend: filter.extend };
}

export type SpotResultsSlice = ReturnType<typeof spotResults>;

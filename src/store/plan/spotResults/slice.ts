import { createAction, type ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { filterCondition, type TempFilterCondition } from '@/store/filter/filterCondition';
import { foundSpots, noItems, type FoundSpots } from '@/store/foundSpots';
import type { Coordinates } from '@/utils/coordinates';

interface Results extends FoundSpots {
  /** Curated picks only. */
  isPremium: boolean;
  /** It stays when the spot is no longer among the items. */
  selectedId: number | undefined;
}

/** What both searches for a schedule item's spot hold. Distances are measured from the coordinates. */
export type SpotResults = TempFilterCondition & Results & Partial<Coordinates>;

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
  const typeOf = (name: string) => types[name] ?? `${prefix}/${name}`;
  const found = foundSpots(typeOf);
  const action = <Payload>(name: string) => createAction<Payload>(typeOf(name));
  const actions = {
    ...filter.actions,
    ...found.actions,
    setIsPremium: action<boolean>('setIsPremium'),
    setSelectedId: action<number>('setSelectedId'),
    setCurrentCoordinate: action<Coordinates>('setCurrentCoordinate'),
  };

  function addCases<S extends SpotResults>(builder: ActionReducerMapBuilder<S>) {
    found
      .addCases(builder as unknown as ActionReducerMapBuilder<SpotResults>)
      .addCase(actions.setIsPremium, (state, { payload }) => ({ ...state, isPremium: payload, outdated: true }))
      .addCase(actions.setSelectedId, (state, { payload }) => ({ ...state, selectedId: payload }))
      .addCase(actions.setCurrentCoordinate, (state, { payload }) => ({ ...state, ...payload }));
    return builder;
  }

  return { name: prefix, actions, addCases, extend: filter.extend };
}

export type SpotResultsSlice = ReturnType<typeof spotResults>;

import { createAction, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import type { Normalised, RecordKey } from '@/store/entities/tables';

/** A list that pages in from the backend; its records are in an entity table. */
export interface PaginatedState {
  recordIds: RecordKey[];
  loading: boolean;
  hasNext: boolean;
  /** The last page fetched, counted from 1. */
  page: number;
  error?: string;
}

export const initialState = (): PaginatedState => ({ recordIds: [], loading: false, hasNext: false, page: 1 });

const addKeys = (keys: RecordKey[], more: RecordKey[]) => [...new Set([...keys, ...more])];

const rules = {
  setRecordIds: (state: PaginatedState, { result }: Pick<Normalised, 'result'>) => ({ ...state, recordIds: result }),
  addRecordIds: (state: PaginatedState, { result }: Pick<Normalised, 'result'>) => ({
    ...state,
    recordIds: addKeys(state.recordIds, result),
  }),
  setQuery: (state: PaginatedState, query: Partial<PaginatedState>) => ({ ...state, ...query }),
  setLoading: (state: PaginatedState, loading: boolean) => ({ ...state, loading }),
  setError: (state: PaginatedState, error: string) => ({ ...state, error }),
};

type Rules = typeof rules;
type RuleName = keyof Rules;
type Payload<K extends RuleName> = Parameters<Rules[K]>[1];

/**
 * One list of its own under a prefix: `actions` and a reducer that hears only them, and the list's own record actions
 * "<prefix>/setRecords", "<prefix>/addRecords" and "<prefix>/clearRecords", whose payloads also fill the tables.
 */
export function namespaceSlice(prefix: string) {
  const name = prefix.replace(/\/$/, '');
  const action = <K extends RuleName>(rule: K) => createAction<Payload<K>>(`${prefix}:modules/paginated/${rule}`);
  const actions = {
    setRecordIds: action('setRecordIds'),
    addRecordIds: action('addRecordIds'),
    setQuery: action('setQuery'),
    setLoading: action('setLoading'),
    setError: action('setError'),
  };
  const byType = new Map(Object.entries(actions).map(([rule, { type }]) => [type, rules[rule as RuleName]]));
  const reducer: Reducer<PaginatedState> = (state = initialState(), { type, payload }: UnknownAction) =>
    byType.get(type)?.(state, payload as never) ?? state;

  const records: Reducer<PaginatedState> = (state = initialState(), { type, payload }: UnknownAction) => {
    if (type === `${name}/setRecords`) return rules.setRecordIds(state, payload as Normalised);
    if (type === `${name}/addRecords`) return rules.addRecordIds(state, payload as Normalised);
    if (type === `${name}/clearRecords`) return { ...state, recordIds: [], page: 1 };
    return state;
  };
  return { actions, initialState, reducer: chainReducers(reducer, records) };
}

/** One reducer that hands each action to the first and then to the second. */
export function chainReducers<S>(first: Reducer<S>, second: Reducer<S>): Reducer<S> {
  return (state, action) => second(first(state, action), action);
}

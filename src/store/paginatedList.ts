import { createAction, createReducer, type ActionReducerMapBuilder, type Reducer } from '@reduxjs/toolkit';
import { recordsAction, type Normalised, type RecordKey, type TableName } from '@/store/entities/tables';
import { removalAction, resetAction } from '@/store/requests';

/** A list that pages in from the backend; its records are in an entity table. */
export interface PaginatedState {
  recordIds: RecordKey[];
  loading: boolean;
  hasNext: boolean;
  /** The last page fetched, counted from 1. */
  page: number;
  /** The total over all pages, for a list whose replies tell it. */
  count?: number;
  error?: string;
  /** A change made elsewhere isn't in it yet: `usePaging` loads it once it is in view. The next first page ends this. */
  isOutdated?: boolean;
}

export const initialState = (): PaginatedState => ({
  recordIds: [],
  loading: false,
  hasNext: false,
  page: 1,
  isOutdated: undefined,
});

type Keys = Pick<Normalised, 'result'>;

const setKeys = (state: PaginatedState, { payload }: { payload: Keys }) => {
  state.recordIds = payload.result;
};
const addKeys = (state: PaginatedState, { payload }: { payload: Keys }) => {
  state.recordIds = [...new Set([...state.recordIds, ...payload.result])];
};

/** A number and its text are the same key. */
export const withoutKey = (keys: RecordKey[], key: RecordKey) => keys.filter((one) => String(one) !== String(key));

/** The actions that need no table, typed `stem/setQuery` and so on. */
function paging(stem: string) {
  const actions = {
    setRecordIds: createAction<Keys>(`${stem}/setRecordIds`),
    addRecordIds: createAction<Keys>(`${stem}/addRecordIds`),
    setQuery: createAction<Partial<PaginatedState>>(`${stem}/setQuery`),
    setLoading: createAction<boolean>(`${stem}/setLoading`),
    setError: createAction<string>(`${stem}/setError`),
  };
  const addCases = (builder: ActionReducerMapBuilder<PaginatedState>) =>
    builder
      .addCase(actions.setRecordIds, setKeys)
      .addCase(actions.addRecordIds, addKeys)
      .addCase(actions.setQuery, (state, { payload }) => {
        Object.assign(state, payload);
      })
      .addCase(actions.setLoading, (state, { payload }) => {
        state.loading = payload;
      })
      .addCase(actions.setError, (state, { payload }) => {
        state.error = payload;
      });
  return { actions, addCases };
}

const namespaced = (prefix: string) => `${prefix}:modules/paginated`;

/** The actions and the reducer of one list: those of other lists, under other prefixes, don't touch it. */
export function namespaceSlice(prefix: string) {
  const { actions, addCases } = paging(namespaced(prefix));
  return { actions, initialState, reducer: createReducer(initialState, addCases) };
}

/** One reducer that hands each action to the first and then to the second. */
export function chainReducers<S>(first: Reducer<S>, second: Reducer<S>): Reducer<S> {
  return (state, action) => second(first(state, action), action);
}

/**
 * The whole slice of a list, ready for `loadPage`: besides the above its record actions, which also fill the table.
 * With `plainTypes` all its actions are typed `prefix/verb`; `removal` is the verb of the one that takes an entry out. A
 * list with more fields or actions has its own reducer: `createReducer(start, (builder) => list.addCases(builder)…)`.
 */
export function pagedList<T extends TableName>(
  prefix: string,
  table: T,
  { plainTypes = false, removal = 'removeRecord' } = {},
) {
  const name = prefix.replace(/\/$/, '');
  const pages = paging(plainTypes ? name : namespaced(prefix));
  const actions = {
    ...pages.actions,
    setRecords: recordsAction(`${name}/setRecords`, table),
    addRecords: recordsAction(`${name}/addRecords`, table),
    removeRecord: removalAction(`${name}/${removal}`, table),
    clearRecords: resetAction(`${name}/clearRecords`, name),
    outdate: () => pages.actions.setQuery({ isOutdated: true }),
  };
  function addCases<S extends PaginatedState>(builder: ActionReducerMapBuilder<S>) {
    pages
      .addCases(builder as unknown as ActionReducerMapBuilder<PaginatedState>)
      .addCase(actions.setRecords, (state, action) => {
        setKeys(state, action);
        state.isOutdated = undefined;
      })
      .addCase(actions.addRecords, addKeys)
      .addCase(actions.removeRecord, (state, { payload }) => {
        state.recordIds = withoutKey(state.recordIds, payload);
      })
      .addCase(actions.clearRecords, (state) => {
        Object.assign(state, initialState());
      });
    return builder;
  }
  return { name, table, initialState, actions, addCases, reducer: createReducer(initialState, addCases) };
}

import { createAction, createReducer, type Reducer } from '@reduxjs/toolkit';
import { recordsAction, type Normalised, type RecordKey, type TableName } from '@/store/entities/tables';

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

type Keys = Pick<Normalised, 'result'>;

const setKeys = (state: PaginatedState, { payload }: { payload: Keys }) => {
  state.recordIds = payload.result;
};
const addKeys = (state: PaginatedState, { payload }: { payload: Keys }) => {
  state.recordIds = [...new Set([...state.recordIds, ...payload.result])];
};

/** The actions and the reducer of one list: those of other lists, under other prefixes, don't touch it. */
export function namespaceSlice(prefix: string) {
  const type = (name: string) => `${prefix}:modules/paginated/${name}`;
  const actions = {
    setRecordIds: createAction<Keys>(type('setRecordIds')),
    addRecordIds: createAction<Keys>(type('addRecordIds')),
    setQuery: createAction<Partial<PaginatedState>>(type('setQuery')),
    setLoading: createAction<boolean>(type('setLoading')),
    setError: createAction<string>(type('setError')),
  };
  const reducer = createReducer(initialState, (builder) =>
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
      }),
  );
  return { actions, initialState, reducer };
}

/** One reducer that hands each action to the first and then to the second. */
export function chainReducers<S>(first: Reducer<S>, second: Reducer<S>): Reducer<S> {
  return (state, action) => second(first(state, action), action);
}

export type PagedList<T extends TableName> = ReturnType<typeof pagedList<T>>;

/** The whole slice of a list: besides the above its record actions, which also fill the table. */
export function pagedList<T extends TableName>(prefix: string, table: T) {
  const list = namespaceSlice(prefix);
  const name = prefix.replace(/\/$/, '');
  const records = {
    setRecords: recordsAction(`${name}/setRecords`, table),
    addRecords: recordsAction(`${name}/addRecords`, table),
    clearRecords: createAction(`${name}/clearRecords`),
  };
  const reducer = createReducer(initialState, (builder) =>
    builder
      .addCase(records.setRecords, setKeys)
      .addCase(records.addRecords, addKeys)
      .addCase(records.clearRecords, (state) => {
        state.recordIds = [];
        state.page = 1;
      }),
  );
  return {
    name,
    initialState,
    actions: { ...list.actions, ...records },
    reducer: chainReducers(list.reducer, reducer),
  };
}

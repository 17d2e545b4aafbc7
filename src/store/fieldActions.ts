import {
  createAction,
  createReducer,
  type ActionCreatorWithoutPayload,
  type PayloadActionCreator,
  type Reducer,
} from '@reduxjs/toolkit';

/** An action's type, the field that it sets and, where the payload doesn't say it, the value. */
type Entry<S> = { [K in keyof S]: readonly [type: string, field: K, value?: S[K]] }[keyof S];

type Creators<S, Table extends Record<string, Entry<S>>> = {
  [Name in keyof Table]: Table[Name]['length'] extends 3
    ? ActionCreatorWithoutPayload
    : PayloadActionCreator<S[Table[Name][1]]>;
};

/** Most of a slice's actions only set a field: a table says which, and gives their creators and the reducer. */
export function fieldActions<S extends object, const Table extends Record<string, Entry<S>>>(
  initialState: () => S,
  table: Table,
) {
  const actions = Object.fromEntries(Object.entries(table).map(([name, [type]]) => [name, createAction(type)]));
  const reducer = createReducer(initialState, (builder) => {
    for (const [type, field, ...value] of Object.values(table)) {
      builder.addCase(type, (state, { payload }: { type: string; payload?: unknown }) => {
        Object.assign(state, { [field]: value.length > 0 ? value[0] : payload });
      });
    }
  });
  return { actions: actions as unknown as Creators<S, Table>, reducer: reducer as Reducer<S> };
}

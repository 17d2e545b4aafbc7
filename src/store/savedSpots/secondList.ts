/*
 * Builds the actions, initial state and reducer cases for a further paged list whose fields sit
 * beside those of the main list in one flat state. Every name is made from the version, so that
 * the two lists don't overwrite each other. Payloads are written under the prefixed names, and
 * `view` translates them back to the plain ones.
 */
import { createAction, type ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { recordsAction } from '@/store/entities/tables';
import type { PageQuery } from '@/store/loadPage';
import { initialState, type PaginatedState } from '@/store/paginatedList';

type Pages = Omit<PaginatedState, 'count'>;

/** `matchedRecordIds`, `matchedPage` and so on. */
type SecondListState<Version extends string> = {
  /**
   * Must agree with `field` below, which builds the same names at run time behind a cast.
   */
  [Field in keyof Pages as `${Version}${Capitalize<Field>}`]: Pages[Field];
};

const capitalised = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/**
 * Another user's list that lives in the state of a `savedList`, under the same filter. Its fields and action types carry
 * the version's name: `matchedLoading`, "…/setMatchedLoading". It is ready for `loadPage`.
 */
export function secondList<Version extends string>(prefix: string, version: Version) {
  type State = SecondListState<Version>;
  const field = (name: string) => `${version}${capitalised(name)}` as keyof State;
  const type = (verb: string, what: string) => `${prefix}/${verb}${capitalised(version)}${what}`;
  // Translates only the fields it is given: `{ page: 2 }` becomes `{ matchedPage: 2 }`, and the
  // others stay untouched in the state.
  const fieldsOf = (pages: Partial<Pages>) =>
    Object.fromEntries(Object.entries(pages).map(([name, value]) => [field(name), value])) as State;

  /** The list as `usePaging` takes it. */
  const view = (state: State) =>
    Object.fromEntries(Object.keys(initialState()).map((name) => [name, state[field(name)]])) as unknown as Pages;

  const actions = {
    setRecords: recordsAction(type('set', 'Records'), 'lightSpotsForUser'),
    addRecords: recordsAction(type('add', 'Records'), 'lightSpotsForUser'),
    setQuery: createAction<PageQuery>(type('set', 'Query')),
    setLoading: createAction<boolean>(type('set', 'Loading')),
    setError: createAction<string>(type('set', 'Error')),
  };
  const set = (state: object, pages: Partial<Pages>) => void Object.assign(state, fieldsOf(pages));

  return {
    name: `${prefix}/${version}`,
    actions,
    initialState: () => fieldsOf(initialState()),
    view,
    // A following page may repeat entries of an earlier one. The `Set` keeps the first position of
    // each: `[4, 5]` and then `[5, 6]` give `[4, 5, 6]`.
    addCases: <S extends State>(builder: ActionReducerMapBuilder<S>) =>
      builder
        .addCase(actions.setRecords, (state, { payload }) => set(state, { recordIds: payload.result }))
        .addCase(actions.addRecords, (state, { payload }) =>
          set(state, { recordIds: [...new Set([...view(state as S).recordIds, ...payload.result])] }),
        )
        .addCase(actions.setQuery, (state, { payload: { page, hasNext } }) => set(state, { page, hasNext }))
        .addCase(actions.setLoading, (state, { payload }) => set(state, { loading: payload }))
        .addCase(actions.setError, (state, { payload }) => set(state, { error: payload })),
  };
}

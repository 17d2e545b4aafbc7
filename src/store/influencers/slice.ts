/*
 * Holds creators under one reducer: two paged lists and the ids of the last single fetch. All
 * three parts name the same `influencers` table.
 */
import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { recordsAction, type RecordKey } from '@/store/entities/tables';
import { pagedList } from '@/store/paginatedList';

export const influencerLists = {
  /** The strip of featured creators. */
  main: pagedList('Influencers/main', 'influencers'),
  /** All creators. */
  list: pagedList('Influencers/list', 'influencers'),
};

/**
 * The reducer below keeps only `payload.result`, the ids, and puts them in place of the former
 * ones.
 */
export const actions = { setRecords: recordsAction('Influencers/basic/setRecords', 'influencers') };

/** The creator last fetched alone. */
const basic = createReducer<{ recordIds?: RecordKey[] }>({}, (builder) =>
  builder.addCase(actions.setRecords, (_, { payload }) => ({ recordIds: payload.result })),
);

export const reducer = combineReducers({
  main: influencerLists.main.reducer,
  list: influencerLists.list.reducer,
  basic,
});

import { combineReducers, createAction, createReducer } from '@reduxjs/toolkit';
import { recordsAction, type RecordKey } from '@/store/entities/tables';

export const actions = {
  /** As typed. The search boxes for spots and for playlists share it. */
  setSuggestSearchText: createAction<string>('UI/SearchSuggest/base/setSearchText'),
  setPlaylistSuggests: recordsAction('SearchSuggest/playlists/setRecords', 'playlistSuggests'),
  setSpotSuggests: recordsAction('SearchSuggest/spots/setRecords', 'spotSuggests'),
};

const base = createReducer({ searchText: '' }, (builder) =>
  builder.addCase(actions.setSuggestSearchText, (_, { payload }) => ({ searchText: payload })),
);

/** Those of the latest reply. */
const suggestions = (action: typeof actions.setPlaylistSuggests | typeof actions.setSpotSuggests) =>
  createReducer({ recordIds: [] as RecordKey[] }, (builder) =>
    builder.addCase(action, (_, { payload }) => ({ recordIds: payload.result })),
  );

export const reducer = combineReducers({
  base,
  playlists: suggestions(actions.setPlaylistSuggests),
  spots: suggestions(actions.setSpotSuggests),
});

import { combineReducers, createAction, createReducer } from '@reduxjs/toolkit';
import { initialState, pagedList, type PaginatedState } from '@/store/paginatedList';
import { reducer as searchResult } from '@/store/playlists/searchResult/slice';

export const playlistLists = {
  /** All playlists. */
  main: pagedList('Playlists/main', 'playlists'),
  /** Along the railway client's lines. */
  ruvan: pagedList('Playlists/ruvan', 'playlists'),
  /** The playlists of one creator. */
  influencerShow: pagedList('Playlists/influencer-show', 'playlists'),
  /** The playlists of all creators. */
  influencerMain: pagedList('Playlists/influencer-main', 'playlists'),
  /** Those that the user has saved. */
  mypilvo: pagedList('Playlists/mypilvo', 'playlists'),
};

/** Whose playlists `influencerShow` holds from now on. */
export const setCreator = createAction<number>('Playlists/influencer-show/setCreator');

const influencerShow = createReducer<PaginatedState & { userId?: number }>(initialState, (builder) =>
  playlistLists.influencerShow.addCases(builder).addCase(setCreator, (state, { payload }) => {
    state.userId = payload;
  }),
);

export const reducer = combineReducers({
  main: playlistLists.main.reducer,
  ruvan: playlistLists.ruvan.reducer,
  influencerShow,
  influencerMain: playlistLists.influencerMain.reducer,
  mypilvo: playlistLists.mypilvo.reducer,
  searchResult,
});

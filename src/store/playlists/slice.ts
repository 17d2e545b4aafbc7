import { combineReducers } from '@reduxjs/toolkit';
import { pagedList } from '@/store/paginatedList';
import { reducer as searchResult } from '@/store/playlists/searchResult/slice';

export const playlistLists = {
  /** All playlists. */
  main: pagedList('Playlists/main', 'playlists'),
  /** Along the railway client's lines. */
  ruvan: pagedList('Playlists/ruvan', 'playlists'),
  /** Of one creator. */
  influencerShow: pagedList('Playlists/influencer-show', 'playlists'),
  /** Of all creators. */
  influencerMain: pagedList('Playlists/influencer-main', 'playlists'),
  /** Those that the user has saved. */
  mypilvo: pagedList('Playlists/mypilvo', 'playlists'),
};

export const reducer = combineReducers({
  main: playlistLists.main.reducer,
  ruvan: playlistLists.ruvan.reducer,
  influencerShow: playlistLists.influencerShow.reducer,
  influencerMain: playlistLists.influencerMain.reducer,
  mypilvo: playlistLists.mypilvo.reducer,
  searchResult,
});

import { combineReducers, type Reducer } from '@reduxjs/toolkit';

/** The place of a screen state whose screens are still to come. */
const reserved: Reducer<object> = (state = {}) => state;

/** States that belong to single screens. */
export const uiReducer = combineReducers({
  mypilvo: reserved,
  mypilvoFolder: reserved,
  userPage: reserved,
  search: reserved,
  searchPlaylist: reserved,
  searchSuggest: reserved,
  map: reserved,
  sendDmModal: reserved,
  dmUserPage: reserved,
});

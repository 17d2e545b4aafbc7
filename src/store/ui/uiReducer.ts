import { combineReducers } from '@reduxjs/toolkit';
import { persisted } from '@/store/persistence';
import { reserved } from '@/store/reserved';

/** States that belong to single screens. */
export const uiReducer = combineReducers({
  mypilvo: persisted('ui.mypilvo', ['visitedPersistent'], reserved({ visitedPersistent: {} })),
  mypilvoFolder: persisted('ui.mypilvoFolder', ['visitedPersistent'], reserved({ visitedPersistent: {} })),
  userPage: reserved(),
  search: reserved(),
  searchPlaylist: reserved(),
  searchSuggest: reserved(),
  map: reserved(),
  sendDmModal: reserved(),
  dmUserPage: reserved(),
});

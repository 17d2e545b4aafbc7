import { combineReducers } from '@reduxjs/toolkit';
import { persisted } from '@/store/persistence';
import { reducer as searchPlaylist } from '@/store/playlists/searchResult/slice';
import { reducer as dmUserPage } from '@/store/ui/dmUserPage/slice';
import { storedOrder } from '@/store/ui/mypilvo/ownLists';
import { reducer as mypilvo } from '@/store/ui/mypilvo/slice';
import { reducer as mypilvoFolder } from '@/store/ui/mypilvoFolder/slice';
import { uiMapReducer } from '@/store/ui/map/slice';
import { reducer as search } from '@/store/ui/search/slice';
import { reducer as searchSuggest } from '@/store/ui/searchSuggest/slice';
import { reducer as sendDmModal } from '@/store/ui/sendDmModal/slice';
import { uiUserPageReducer } from '@/store/ui/userPage/slice';

/** States that belong to single screens. */
export const uiReducer = combineReducers({
  mypilvo: persisted('ui.mypilvo', ['visitedPersistent'], mypilvo, storedOrder),
  mypilvoFolder: persisted('ui.mypilvoFolder', ['visitedPersistent'], mypilvoFolder, storedOrder),
  userPage: uiUserPageReducer,
  search,
  searchPlaylist,
  searchSuggest,
  map: uiMapReducer,
  sendDmModal,
  dmUserPage,
});

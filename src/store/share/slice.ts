import { combineReducers, createAction, createReducer } from '@reduxjs/toolkit';
import { fieldActions } from '@/store/fieldActions';
import * as countCache from '@/store/share/countCache';
import { followChanges } from '@/store/share/followChanges';
import { userList } from '@/store/share/userList';

const basic = fieldActions(() => ({ searchText: '' }), {
  setSearchText: ['Share/basic/setSearchText', 'searchText'],
});

/** Whom the user follows. */
export const followings = userList('Share/followings', 'followingResults');
/** Whom the user could follow: the "find" tab. */
export const unfollowings = userList('Share/unfollowings', 'unfollowingResults');
export const followers = userList('Share/followers', 'followerResults');
/** Who asks to follow the user. */
export const requests = userList('Share/requests', 'followRequests');

export const actions = {
  setSearchText: basic.actions.setSearchText,
  setDoneFirstFetch: createAction<boolean>('Share/followings/setDoneFirstFetch'),
  clearUpdated: countCache.actions.clearUpdated,
};

export const reducer = combineReducers({
  basic: basic.reducer,
  followings: createReducer({ ...followings.initialState(), doneFirstFetch: false }, (builder) =>
    followings.addCases(builder).addCase(actions.setDoneFirstFetch, (state, { payload }) => {
      state.doneFirstFetch = payload;
    }),
  ),
  unfollowings: unfollowings.reducer,
  followers: followers.reducer,
  requests: requests.reducer,
  countCache: countCache.reducer,
  followChanges,
});

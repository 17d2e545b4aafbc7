import { combineReducers, createAction, createReducer } from '@reduxjs/toolkit';
import type { PlaylistTag } from '@/api/operations/playlist';
import type { PageQuery } from '@/store/loadPage';
import { pagedList } from '@/store/paginatedList';

/** The feeds of the search tab. The backend chooses them by the prefecture on the user's record. */
export const playlists = pagedList('Home/playlists', 'playlists', { plainTypes: true });
export const reviews = pagedList('Home/reviews', 'visitedReviews', { plainTypes: true });

export const actions = {
  /** The text of the form for suggesting a playlist. */
  setIdeaText: createAction<string>('Home/playlists/setIdeaText'),
};

export const tagActions = {
  setTags: createAction<PlaylistTag[]>('Home/tags/setTags'),
  setQuery: createAction<PageQuery>('Home/tags/setQuery'),
  setLoading: createAction<boolean>('Home/tags/setLoading'),
  setError: createAction<string>('Home/tags/setError'),
};

type TagsState = PageQuery & { tags: PlaylistTag[]; loading: boolean; error?: string };
const initialTags = (): TagsState => ({ tags: [], page: 1, hasNext: false, loading: false });

export const reducer = combineReducers({
  playlists: createReducer({ ...playlists.initialState(), ideaText: '' }, (builder) =>
    playlists.addCases(builder).addCase(actions.setIdeaText, (state, { payload }) => ({ ...state, ideaText: payload })),
  ),
  reviews: reviews.reducer,
  playlistTags: createReducer(initialTags, (builder) =>
    builder
      .addCase(tagActions.setTags, (state, { payload }) => ({ ...state, tags: payload }))
      .addCase(tagActions.setQuery, (state, { payload }) => ({ ...state, ...payload }))
      .addCase(tagActions.setLoading, (state, { payload }) => ({ ...state, loading: payload }))
      .addCase(tagActions.setError, (state, { payload }) => ({ ...state, error: payload })),
  ),
});

import type { Action } from '@reduxjs/toolkit';
import { create } from '@/api/client';
import { itemsOf } from '@/api/replies';
import { beginRequest, succeeds } from '@/store/requests';
import type { AppThunk } from '@/store/store';
import { convertPlaylistSuggest, convertSpotSuggest } from '@/store/ui/searchSuggest/records';
import { selectSearchText } from '@/store/ui/searchSuggest/selectors';
import { actions } from '@/store/ui/searchSuggest/slice';

/** A reply is dropped once the user has typed on, also before the next request has gone out. */
const suggest =
  (kind: string, ask: () => Promise<Action>): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const isCurrent = beginRequest(`searchSuggest/${kind}`);
    const text = selectSearchText(getState());
    return succeeds(async () => {
      const action = await ask();
      if (isCurrent() && selectSearchText(getState()) === text) dispatch(action);
    });
  };

export const fetchPlaylistSuggests = (name: string) =>
  suggest('playlists', async () => {
    const { data } = await create().Playlist.searchPlaylists(1, { name });
    return actions.setPlaylistSuggests(itemsOf(data.playlists, convertPlaylistSuggest));
  });

export const fetchSpotSuggests = (name: string) =>
  suggest('spots', async () => {
    const { data } = await create().Spot.searchSpotsByName(name);
    return actions.setSpotSuggests(itemsOf(data.items, convertSpotSuggest));
  });

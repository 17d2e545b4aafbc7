import { create } from '@/api/client';
import type { SpotRequest } from '@/api/operations/playlist';
import { itemsOf, listOf, numberOf } from '@/api/replies';
import { Translator } from '@/i18n/Translator';
import { convertSpotEvaluates } from '@/store/evaluates/records';
import { actions as evaluates, requestsOf } from '@/store/evaluates/slice';
import type { Page } from '@/store/loadPage';
import { actions as navigation } from '@/store/navigation/slice';
import { convertPlaylistItem, type PlaylistEntry } from '@/store/playlist/records';
import { actions } from '@/store/playlist/slice';
import { checkPlaylist } from '@/store/playlists/records';
import { playlistLists } from '@/store/playlists/slice';
import { beginRequest, entriesChanged, fetchUnchanged, sinceNow, succeeds } from '@/store/requests';
import type { AppThunk } from '@/store/store';
import { orTell, tell, tellError } from '@/store/tell';

/** Answers the number of its spots; 0 after a failure. */
export const fetchPlaylist =
  (id: number): AppThunk<Promise<number>> =>
  async (dispatch) => {
    try {
      const { data } = await fetchUnchanged('playlists', () => create().Playlist.fetchPlaylist(id));
      const playlist = checkPlaylist(data.playlist);
      dispatch(actions.setRecords([playlist]));
      return numberOf(data.item_count) ?? 0;
    } catch {
      return 0;
    }
  };

/** A page of its spots, whose marks go to their table. A failure is told, and is an empty last page. */
export const fetchPlaylistItems =
  (id: number, page: number): AppThunk<Promise<Page<PlaylistEntry>>> =>
  async (dispatch) => {
    const isUnchanged = sinceNow();
    try {
      const { data } = await create().Playlist.fetchPlaylistItems(id, page);
      const marks = convertSpotEvaluates(listOf(data.evaluates));
      dispatch(evaluates.setRecords(marks.filter(({ spotId }) => isUnchanged(requestsOf(spotId)))));
      return { records: itemsOf(data.items, convertPlaylistItem), nextPage: data.meta?.next_page };
    } catch {
      dispatch(tell('error', Translator.t('alert.failedGetSpot')));
      return { records: [] };
    }
  };

/** Answers their ids; none after a failure. */
export const fetchPlaylistRecommends =
  (id: number): AppThunk<Promise<number[]>> =>
  async (dispatch) => {
    try {
      const { data } = await fetchUnchanged('playlists', () => create().Playlist.fetchPlaylistOtherRecommends(id));
      const playlists = itemsOf(data.playlists, checkPlaylist);
      dispatch(actions.setRecords(playlists));
      return playlists.map((playlist) => playlist.id);
    } catch {
      return [];
    }
  };

/** Saves a playlist for the user, or takes it out again. Tells the user of a failure. */
export const changePinned =
  (id: number, pinned: boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isCurrent = beginRequest(`Playlist/${id}/pinned`);
    try {
      const { data } = await create().Playlist.pinnedPlaylist(id, { pinned });
      dispatch(pinned ? entriesChanged('playlists') : playlistLists.mypilvo.actions.removeRecord(id));
      if (!isCurrent()) return;
      dispatch(actions.setRecords([checkPlaylist(data.playlist)]));
      dispatch(navigation.setIsChangedMypilvoPlaylists(true));
      if (pinned) dispatch(tell('info', Translator.t('matome.savedThisMatomeMap')));
    } catch (error) {
      if (isCurrent()) dispatch(tellError(error));
    }
  };

/** Counts a view. */
export const getPlaylistToView = (id: number) => () => succeeds(() => create().Playlist.viewedPlaylist(id));

export const requestSpot = (request: SpotRequest) => orTell(() => create().Playlist.sendSpotRequest(request));

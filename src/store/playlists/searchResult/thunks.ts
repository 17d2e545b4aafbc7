import { create } from '@/api/client';
import { loadPage } from '@/store/loadPage';
import { requestPlaylists } from '@/store/playlists/requestPlaylists';
import { list, regionGroups } from '@/store/playlists/searchResult/slice';
import type { AppThunk } from '@/store/store';

/** One page under the applied condition. */
export const runPlaylistSearch =
  (page: number): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const { areaIds, stationId, regionGroup, regionId, genreIds, name, tagId } = getState().playlists.searchResult;
    const regionIds = regionId ? [regionId] : [];
    const params = {
      area_ids: areaIds,
      station_ids: stationId ? [stationId] : [],
      region_ids: regionGroup ? regionGroups[regionGroup] : regionIds,
      spot_genre_ids: genreIds,
      name,
      tag_id: tagId,
    };
    return dispatch(loadPage(list, page, (page) => requestPlaylists(create().Playlist.searchPlaylists(page, params))));
  };

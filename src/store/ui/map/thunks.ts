import { create } from '@/api/client';
import type { MapBox } from '@/api/operations/map';
import type { Items, MapItemReply } from '@/api/operations/shared';
import { Translator } from '@/i18n/Translator';
import { mapRules } from '@/platform/mapRules';
import { beginRequest, fetchUnchanged } from '@/store/requests';
import type { RootState } from '@/store/rootReducer';
import type { AppThunk } from '@/store/store';
import { tell, tellError } from '@/store/tell';
import { convertItems, type MapItem } from '@/store/ui/map/records';
import { type MapName, maps } from '@/store/ui/map/slice';
import { eachSlice } from '@/utils/lists';
import type { Box } from '@/utils/mapGeometry';
import { sleep } from '@/utils/sleep';

/**
 * Answers whether its markers are on the map: not after a failure, nor when a newer search has overtaken it. Most
 * searches start from a move or a timer and nobody waits for them, so each tells of its failure itself.
 */
export type MarkerSearch = AppThunk<Promise<boolean>>;

type Reply = Promise<{ data: Items<MapItemReply> }>;

/**
 * All maps share `mapItems`, and another user's places come with that user's marks and ratings. Under their usual keys
 * they would replace the user's own, on the tab that lies beneath.
 */
const keptApart = (item: MapItem) => ({ ...item, key: `userPage/${item.key}` });

interface Delivery {
  batches?: typeof mapRules.batches;
  /** The markers join those that are there, in place of replacing them. */
  adds?: boolean;
  /** They come without pictures and ratings. Those that are known stay: the tab beneath may show the same places. */
  areLight?: boolean;
}

const loadMarkers =
  (
    name: MapName,
    isCurrent: () => boolean,
    ask: () => Reply,
    { batches, adds, areLight }: Delivery = {},
  ): MarkerSearch =>
  async (dispatch, getState) => {
    const { actions } = maps[name];
    const put = adds ? actions.addRecords : actions.setRecords;
    try {
      // An answer from before a deletion or a reset would bring the marks back.
      const { data } = await fetchUnchanged('lightSpots', ask, isCurrent);
      if (!isCurrent()) return false;
      const { mapItems } = getState().entities;
      const items = convertItems(data.items).map((item) => {
        if (name === 'userPage') return keptApart(item);
        return areLight ? { ...item, ...mapItems[item.key], summaryStatus: item.summaryStatus } : item;
      });
      dispatch(actions.setFoundNothing(items.length === 0));
      dispatch(put(batches ? [] : items));
      if (batches) {
        for (const batch of eachSlice(items, batches.size)) {
          await sleep(batches.pause);
          if (!isCurrent()) return false;
          dispatch(actions.addRecords(batch));
        }
      }
      if (name === 'mypilvo') dispatch(put(items));
      return true;
    } catch (error) {
      if (!isCurrent()) return false;
      dispatch(actions.setFoundNothing(false));
      dispatch(tellError(error));
      return false;
    }
  };

const cornersOf = ([west, south, east, north]: Box): MapBox => ({
  sw: { longitude: west, latitude: south },
  ne: { longitude: east, latitude: north },
});

const boxSearch =
  <Name extends MapName>(name: Name, ask: (box: MapBox, state: RootState['ui']['map'][Name]) => Reply) =>
  (adds?: boolean): MarkerSearch =>
  async (dispatch, getState) => {
    const { prefix, actions } = maps[name];
    const isCurrent = beginRequest(prefix);
    dispatch(actions.setLoading(true));
    dispatch(actions.setIsRegionChanged(false));
    const { map } = getState().ui;
    const { bbox } = map[name as MapName];
    const hasBox = bbox.some((degrees) => degrees !== 0);
    const load = () => ask(cornersOf(bbox), map[name]);
    const worked = hasBox && (await dispatch(loadMarkers(name, isCurrent, load, { batches: mapRules.batches, adds })));
    if (isCurrent()) dispatch(actions.setLoading(false));
    return worked;
  };

const { maxlength } = mapRules;

/** For each map, the search of its stored box under its stored condition. What it finds is added, or replaces the rest. */
export const searchMarkersByBBox = {
  standard: boxSearch('standard', (box, { filterType, genreIds, isOpenNow, googleMapRating }) =>
    create().Map.searchByRegion({
      ...box,
      filter_type: filterType ?? 'all',
      genre_ids: genreIds,
      is_open_now: isOpenNow,
      gm_rating: googleMapRating,
      maxlength,
    }),
  ),

  playlist: (playlistId: number, adds?: boolean) =>
    boxSearch('playlist', (box) => create().Map.searchPlaylistSpotsByRegion({ playlist_id: playlistId, ...box }))(adds),

  mypilvo: boxSearch('mypilvo', (box, { genreIds, regionId, folderId, filterType }) =>
    create().Map.mypilvoSearchByRegion({
      ...box,
      genre_ids: genreIds,
      region_id: regionId,
      folder_id: folderId,
      filter_type: filterType,
      maxlength,
    }),
  ),

  userPage: boxSearch('userPage', (box, { userId, isMatched, filterType }) => {
    const operation = isMatched ? 'searchUserMatchedMap' : 'searchUserMap';
    return create().Map[operation](userId, { ...box, filter_type: filterType, maxlength });
  }),
};

const loadPlaylist =
  (ask: () => Reply, delivery?: Delivery): MarkerSearch =>
  (dispatch) =>
    dispatch(loadMarkers('playlist', beginRequest(maps.playlist.prefix), ask, delivery));

export const searchMarkersById = (playlistId: number) =>
  loadPlaylist(() => create().Map.searchPlaylistMarkers({ playlist_id: playlistId }));

/** The markers that a playlist's small preview draws. */
export const searchEasyMapMarkersById = (playlistId: number) =>
  loadPlaylist(() => create().Playlist.fetchPlaylistEasyMapItems(playlistId), { areLight: true });

/** Before the map tab opens on a spot, which its filter may hide. */
export const showAlertIfMapFiltered = (): AppThunk => (dispatch, getState) => {
  const { genreIds, isOpenNow, googleMapRating } = getState().ui.map.standard;
  if (genreIds.length > 0 || isOpenNow || googleMapRating) {
    dispatch(tell('notification', Translator.t('map.filter.filterAlert')));
  }
};

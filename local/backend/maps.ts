/*
 * Builds the markers for the app's map and playlist calls, from curated spots, Instagram spots,
 * saved lists and playlists. Handlers gather their items first, and those that are given a box
 * then pass them to `visible`, which applies the box and the limit. The markers have the caller's
 * marks, except where a line of a list brings its owner's evaluation. Nothing here changes any
 * state.
 */
import { ESearchOrderType } from '@/api/enums';
import { mapOperations, type SearchByRegionRequest, type SearchUserMapRequest } from '@/api/operations/map';
import { playlistOperations } from '@/api/operations/playlist';
import { SPOTS } from '../data/spots';
import { type Caller, group } from './handlers';
import { findIgSpot, igState } from './igSpots';
import { igMapItem, inBox, mapItem, visible } from './mapItems';
import { igSpotsIn, playlistOf } from './playlists';
import { savedEntries, type SavedEntry } from './savedLists';
import { allows, fits, hasWords, isOpenNow } from './spotFilter';
import { regionName } from './spotRecords';
import { isCommonWith, sharedList } from './userLists';

/**
 * An evaluation whose spot cannot be found gives an empty array and so drops out.
 */
const igSpotsOf = (userId: number) =>
  igState.evaluations.filter(({ user_id }) => user_id === userId).flatMap((one) => findIgSpot(one.ig_spot_id) ?? []);

/** Open spots, after the caller's own Instagram spots. Those are not curated and have neither rating nor hours. */
function tabItems(caller: Caller, wanted: SearchByRegionRequest) {
  const { filter_type, genre_ids, gm_rating, is_open_now } = wanted;
  // A spot without a genre is checked as genre 0.
  const igSpots = (filter_type === 'premium' || gm_rating || is_open_now ? [] : igSpotsOf(caller.user.id)).filter(
    ({ spot_genre_id }) => allows(genre_ids, spot_genre_id ?? 0),
  );
  // Only curated spots are cut to the box here, which spares making markers for the rest. The
  // Instagram spots meet the box in `visible`.
  const spots = SPOTS.filter(inBox(wanted))
    .filter(fits(wanted))
    .filter((spot) => (is_open_now ? isOpenNow(spot) : !spot.closed))
    .filter((spot) => filter_type !== 'premium' || spot.isPremium);
  const items = [...igSpots.map((spot) => igMapItem(caller, spot)), ...spots.map((spot) => mapItem(caller, spot))];
  // These are the `summary_status` values that `marker` gives. A visited spot has 3 even if its
  // `like_type` is 1, so it shows under "visited" and not under "pilvo". Undefined lets every item
  // through.
  const status = { all: undefined, premium: undefined, pilvo: 2, visited: 3 }[filter_type];
  return items.filter(({ summary_status }) => !status || summary_status === status);
}

/** A line of a list, with the marks of the list's owner unless the caller's are asked for. */
const entryItem = (caller: Caller, entry: SavedEntry, whose: 'owner' | 'caller' = 'owner') => {
  // Undefined makes the default of `mapItem` and `igMapItem` apply, which looks up the caller's
  // marks.
  const marks = whose === 'owner' ? entry.evaluation : undefined;
  return entry.spot ? mapItem(caller, entry.spot, marks) : igMapItem(caller, entry.igSpot, marks);
};

/** Another user's list with that user's marks, or what the caller has of it too with the caller's. */
const userMap = (matched: boolean) => (caller: Caller, id: number, wanted: SearchUserMapRequest) => {
  // `sharedList` gets the caller as well as the owner's id, and both maps start from what it
  // returns.
  const entries = sharedList(caller, id, wanted.filter_type);
  const items = matched
    ? entries.filter(isCommonWith(caller.user)).map((one) => entryItem(caller, one, 'caller'))
    : entries.map((one) => entryItem(caller, one));
  return { items: visible(items, wanted) };
};

function playlistItems(caller: Caller, id: number) {
  const playlist = playlistOf(id);
  return [
    ...igSpotsIn(playlist).map((spot) => igMapItem(caller, spot)),
    ...playlist.spots.map((spot) => mapItem(caller, spot)),
  ];
}

/**
 * The cut comes before the markers are made, so a short keyword costs no more than this many.
 */
const MOST_SUGGESTIONS = 30;

export const maps = group(
  { ...mapOperations, ...playlistOperations },
  {
    // The limit applies after the filters, so the nearest are chosen among the items that fit:
    // with 100 as the limit, closed or unfitting spots take none of the places.
    searchByRegion: (caller, wanted) => ({ items: visible(tabItems(caller, wanted), wanted) }),

    /** Curated spots only: choosing a suggestion turns the map's "premium" chip on, which would hide any other. */
    searchByName: (caller, name) => ({
      items: SPOTS.filter((spot) => spot.isPremium && !spot.closed && !!name.trim() && hasWords(name, [spot.name]))
        .slice(0, MOST_SUGGESTIONS)
        .map((spot) => {
          const { id, key, type, name, latitude, longitude } = mapItem(caller, spot);
          // Null for a station without trains, though the spot still belongs to it.
          const station_name = spot.station.hasTrains ? caller.say(spot.station.name) : null;
          return { id, key, type, name, latitude, longitude, region_name: regionName(caller, spot), station_name };
        }),
    }),

    mypilvoSearchByRegion(caller, wanted) {
      const { filter_type, genre_ids, region_id, folder_id } = wanted;
      // The order is fixed, as the map's request names none. `visible` keeps it, even when a limit
      // drops some items.
      const entries = savedEntries(caller.user, {
        filter_type,
        order_type: ESearchOrderType.New,
        spot_genre_ids: genre_ids,
        region_id,
        folder_id,
      });
      const items = entries.map((one) => entryItem(caller, one));
      return { items: visible(items, wanted) };
    },

    searchUserMap: userMap(false),
    searchUserMatchedMap: userMap(true),

    searchPlaylistMarkers: (caller, { playlist_id }) => ({ items: playlistItems(caller, playlist_id) }),
    searchPlaylistSpotsByRegion: (caller, wanted) => ({
      items: visible(playlistItems(caller, wanted.playlist_id), wanted),
    }),
    // The whole playlist, with no box and no limit, cut down to the few fields listed here.
    fetchPlaylistEasyMapItems: (caller, id) => ({
      items: playlistItems(caller, id).map(({ id, type, name, latitude, longitude, summary_status, closed }) => {
        return { id, type, name, latitude, longitude, summary_status, closed };
      }),
    }),
  },
);

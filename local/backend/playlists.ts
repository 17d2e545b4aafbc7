import { PlaylistItemTypeEnum } from '@/api/enums';
import {
  type PlaylistAuthor,
  type PlaylistItem,
  playlistOperations,
  type PlaylistRecord,
} from '@/api/operations/playlist';
import { findCreator } from '../data/creators';
import { byDistance } from '../data/geo';
import type { IgSpot } from '../data/igSpots';
import { CREATORS, DEMO_ID, type Person } from '../data/people';
import { type Playlist, PLAYLISTS } from '../data/playlists';
import type { Spot } from '../data/spots';
import { html } from '../page';
import { section } from '../store';
import { onAccountDeleted } from './deletion';
import { type Caller, found, group, pageOf } from './handlers';
import { findIgSpot, igSpotReply } from './igSpots';
import { tellStaff } from './reports';
import { regionName, spotPicture } from './spotRecords';
import { evaluationOf, userOf } from './state';

const { saved, views } = section('playlists', () => ({
  /** Ids of the playlists that each account has saved, the newest first. */
  saved: { [DEMO_ID]: PLAYLISTS.slice(12, 17).map(({ id }) => id) } as Record<number, number[]>,
  /** How often each playlist was opened. */
  views: {} as Record<number, number>,
}));

onAccountDeleted(({ id }) => delete saved[id]);

const savedBy = ({ user }: Caller) => (saved[user.id] ??= []);

export const playlistOf = (id: number) =>
  found(
    PLAYLISTS.find((one) => one.id === id),
    'Playlist',
  );

/** The address of a stand-in page. */
export const outside = (caller: Caller, path: string) => `${caller.site}/outside/${path}`;

const authorReply = (caller: Caller, author: Person): PlaylistAuthor => ({
  id: author.id,
  display_name: author.name,
  thumbnail: caller.picture(userOf(author.id).image_uri),
  is_influencer: !!findCreator(author.id),
  is_ambassador: CREATORS.includes(author),
  instagram_account_url: author.instagram && outside(caller, `instagram/${author.instagram}`),
  twitter_account_url: author.twitter && outside(caller, `x/${author.twitter}`),
  tiktok_account_url: author.tiktok && outside(caller, `tiktok/@${author.tiktok}`),
  is_tobisu: author.id === 101,
  is_mokuri_vlog: author.id === 102,
  is_sovanti: author.id === 103,
  is_pirel: author.id === 104,
});

export function playlistRecord(caller: Caller, playlist: Playlist): PlaylistRecord {
  const { id, stations, author, spots, media } = playlist;
  const { say, picture } = caller;
  const { station } = spots[0]!;
  return {
    id,
    ext_id: playlist.extId,
    title: say(playlist.title),
    overview: say(playlist.overview).replaceAll('{site}', caller.site),
    hero_image: spotPicture(caller, spots[id % spots.length]!),
    pinned: savedBy(caller).includes(id),
    area_ids: [...new Set(spots.map(({ area }) => area.id))],
    center_latitude: station.latitude,
    center_longitude: station.longitude,
    playlist_images: spots
      .slice(0, media.pictures)
      .map(({ id }) => ({ url: picture(`${media.shape}/spots/${id}/1.svg`) })),
    youtube_videos: spots.slice(0, media.videos).map(({ id }) => ({ youtube_id: `video${id}` })),
    stations_text: stations.map(({ name }) => say(name)).join(' / '),
    author: author && authorReply(caller, author),
  };
}

/** One page of these, the newest first. */
export function playlistPage(caller: Caller, all: Playlist[], page: number, perPage?: number) {
  const { items, meta } = pageOf(
    all.toSorted((a, b) => b.age - a.age),
    page,
    perPage,
  );
  return { playlists: items.map((playlist) => playlistRecord(caller, playlist)), meta };
}

export const igSpotsIn = ({ igSpotIds = [] }: Playlist) => igSpotIds.flatMap((id) => findIgSpot(id) ?? []);

const spotItem = (caller: Caller, spot: Spot): PlaylistItem => ({
  type: PlaylistItemTypeEnum.Spot,
  data: {
    id: spot.id,
    name: caller.say(spot.name),
    latitude: spot.latitude,
    longitude: spot.longitude,
    thumbnail: spotPicture(caller, spot),
    station_name: spot.station.hasTrains ? caller.say(spot.station.name) : null,
    area_name: caller.say(spot.area.name),
    prefecture_name: regionName(caller, spot),
    region_id: spot.station.regionId,
    gm_rating: spot.rating,
    closed: spot.closed,
  },
});

function igSpotItem(caller: Caller, spot: IgSpot): PlaylistItem {
  const { id, name, latitude, longitude, region_id } = spot;
  const { ig_thumbnail_url: thumbnail, station_name, prefecture } = igSpotReply(caller, spot);
  const place = { latitude, longitude, station_name, region_id, prefecture_name: prefecture?.name ?? '' };
  return { type: PlaylistItemTypeEnum.Igspot, data: { id, name, thumbnail, closed: false, ...place } };
}

/** Looks like an embedded short video, without the script that the real markup loads. */
const shortVideo = (caller: Caller, spot: Spot) =>
  html`<a
    href="${outside(caller, `tiktok/video/${spot.id}`)}"
    target="_blank"
    style="display:grid;place-items:center;height:100vh;background:url(${spotPicture(caller, spot)}) center/cover;color:#fff;font:44px sans-serif;text-decoration:none;text-shadow:0 1px 6px #0008"
    >▶</a
  >`;

/** The areas along the railway client's lines. */
const RUVAN_AREA_IDS = [1, 2, 3];

export const playlists = group(playlistOperations, {
  cnvPaylistExtIdToId(_caller, extId) {
    const { id } = found(
      PLAYLISTS.find((one) => one.extId === extId),
      'Playlist',
    );
    return { id };
  },

  fetchMypilvoPlaylists(caller, { page }) {
    const { items, meta } = pageOf(savedBy(caller), page);
    return { playlists: items.map((id) => playlistRecord(caller, playlistOf(id))), meta };
  },

  fetchPlaylist(caller, id) {
    const playlist = playlistOf(id);
    return {
      playlist: playlistRecord(caller, playlist),
      item_count: igSpotsIn(playlist).length + playlist.spots.length,
    };
  },

  fetchPlaylistItems(caller, id, page) {
    const playlist = playlistOf(id);
    const { items, meta } = pageOf([...igSpotsIn(playlist), ...playlist.spots], page);
    return {
      meta,
      items: items.map((one) => ('post' in one ? igSpotItem(caller, one) : spotItem(caller, one))),
      evaluates: items.flatMap((one) => ('post' in one ? [] : (evaluationOf(caller.user.id, one.id) ?? []))),
    };
  },

  /** The nearest others. */
  fetchPlaylistOtherRecommends(caller, id) {
    const nearer = byDistance(playlistOf(id).spots[0]!);
    const others = PLAYLISTS.filter((one) => one.id !== id).sort((a, b) => nearer(a.spots[0]!, b.spots[0]!));
    return { playlists: others.slice(0, 8).map((one) => playlistRecord(caller, one)) };
  },

  fetchRuvanPlaylists(caller, page, perPage) {
    const along = PLAYLISTS.filter(({ area, stations }) => RUVAN_AREA_IDS.includes(area.id) && stations.length > 0);
    const { playlists, meta } = playlistPage(caller, along, page, perPage);
    return { playlists: playlists.map((one) => ({ ...one, ruvan_stations_text: one.stations_text })), meta };
  },

  fetchTiktokOembeds(caller, id) {
    const { spots, media } = playlistOf(id);
    return { items: spots.slice(0, media.shortVideos).map((spot) => shortVideo(caller, spot)) };
  },

  sendSpotRequest: ({ user }, request) => tellStaff(user, { ...request, id: playlistOf(request.id).id }),

  viewedPlaylist(_caller, id) {
    views[playlistOf(id).id] = (views[id] ?? 0) + 1;
  },

  pinnedPlaylist(caller, id, { pinned }) {
    const playlist = playlistOf(id);
    const others = savedBy(caller).filter((one) => one !== id);
    saved[caller.user.id] = pinned ? [id, ...others] : others;
    return { playlist: playlistRecord(caller, playlist) };
  },
});

import { PlaylistItemTypeEnum } from '@/api/enums';
import { playlistOperations } from '@/api/operations/playlist';
import { DEMO_ID } from '../data/people';
import { type Playlist, PLAYLISTS } from '../data/playlists';
import { section } from '../store';
import { onAccountDeleted } from './deletion';
import { type Caller, found, group, pageOf } from './handlers';
import { regionName, spotPicture } from './spotRecords';
import { evaluationOf } from './state';

/** Ids of the playlists that each account has saved, the newest first. */
const { saved } = section('playlists', () => ({
  saved: { [DEMO_ID]: PLAYLISTS.slice(12, 17).map(({ id }) => id) } as Record<number, number[]>,
}));

onAccountDeleted(({ id }) => delete saved[id]);

const savedBy = ({ user }: Caller) => (saved[user.id] ??= []);

const playlistOf = (id: number) =>
  found(
    PLAYLISTS.find((one) => one.id === id),
    'Playlist',
  );

export function playlistRecord(
  caller: Caller,
  { id, extId, title, overview, area, stations, author, spots }: Playlist,
) {
  const { say, picture } = caller;
  const [first] = spots;
  return {
    id,
    ext_id: extId,
    title: say(title),
    overview: say(overview),
    hero_image: spotPicture(caller, spots[id % spots.length]!),
    pinned: savedBy(caller).includes(id),
    area_ids: [area.id],
    center_latitude: first!.station.latitude,
    center_longitude: first!.station.longitude,
    playlist_images: spots.slice(0, 5).map((spot) => ({ url: spotPicture(caller, spot) })),
    youtube_videos: [],
    stations_text: stations.map(({ name }) => say(name)).join(' / '),
    author: author && {
      id: author.id,
      display_name: author.name,
      thumbnail: picture(`avatars/${(author.id % 12) + 1}.svg`),
      is_influencer: true,
      is_ambassador: true,
      instagram_account_url: author.instagram ? `https://photos.pilvo.example/${author.instagram}` : null,
      is_tobisu: author.id === 101,
      is_mokuri_vlog: author.id === 102,
      is_sovanti: author.id === 103,
      is_pirel: author.id === 104,
    },
  };
}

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
    return { playlist: playlistRecord(caller, playlist), item_count: playlist.spots.length };
  },

  fetchPlaylistItems(caller, id, page) {
    const { items, meta } = pageOf(playlistOf(id).spots, page);
    return {
      meta,
      items: items.map((spot) => ({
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
      })),
      evaluates: items.flatMap((spot) => evaluationOf(caller.user.id, spot.id) ?? []),
    };
  },

  pinnedPlaylist(caller, id, { pinned }) {
    const playlist = playlistOf(id);
    const others = savedBy(caller).filter((one) => one !== id);
    saved[caller.user.id] = pinned ? [id, ...others] : others;
    return { playlist: playlistRecord(caller, playlist) };
  },
});

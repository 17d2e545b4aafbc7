import { create } from '@/api/client';
import type { PlaylistPage, PlaylistRecord } from '@/api/operations/playlist';
import type { Paged } from '@/api/operations/shared';
import { loadPage } from '@/store/loadPage';
import { keepLaterPins } from '@/store/playlists/pins';
import { playlistPageOf } from '@/store/playlists/records';
import { playlistLists } from '@/store/playlists/slice';

type Reply = Promise<{ data: PlaylistPage | Paged<PlaylistRecord> }>;

const pagesOf =
  <Rest extends unknown[]>(name: keyof typeof playlistLists, request: (page: number, ...rest: Rest) => Reply) =>
  (page = 1, ...rest: Rest) =>
    loadPage(playlistLists[name], page, async () => {
      const withPins = keepLaterPins();
      const { data } = await request(page, ...rest);
      const loaded = playlistPageOf('items' in data ? { playlists: data.items, meta: data.meta } : data);
      return { ...loaded, records: loaded.records.map(withPins) };
    });

/** One page of each list: `dispatch(fetchPlaylists.mypilvo(page))`. */
export const fetchPlaylists = {
  main: pagesOf('main', (page) => create().Playlist.searchPlaylists(page, {})),
  ruvan: pagesOf('ruvan', (page) => create().Playlist.fetchRuvanPlaylists(page)),
  influencerShow: pagesOf('influencerShow', (page, userId: number) =>
    create().Influencer.fetchInfluencerPlaylists(userId, page),
  ),
  influencerMain: pagesOf('influencerMain', (page) => create().Influencer.fetchInfluencersPlaylists(page)),
  mypilvo: pagesOf('mypilvo', (page) => create().Playlist.fetchMypilvoPlaylists({ page })),
};

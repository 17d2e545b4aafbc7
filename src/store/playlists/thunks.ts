import { create } from '@/api/client';
import { loadPage } from '@/store/loadPage';
import { requestPlaylists, type PlaylistsReply } from '@/store/playlists/requestPlaylists';
import { playlistLists } from '@/store/playlists/slice';

const pagesOf =
  <Rest extends unknown[]>(
    name: keyof typeof playlistLists,
    request: (page: number, ...rest: Rest) => PlaylistsReply,
  ) =>
  (page = 1, ...rest: Rest) =>
    loadPage(playlistLists[name], page, (page) => requestPlaylists(request(page, ...rest)));

/** One page of each list: `dispatch(fetchPlaylists.main(page))`. */
export const fetchPlaylists = {
  main: pagesOf('main', (page) => create().Playlist.searchPlaylists(page, {})),
  ruvan: pagesOf('ruvan', (page) => create().Playlist.fetchRuvanPlaylists(page)),
  influencerShow: pagesOf('influencerShow', (page, userId: number) =>
    create().Influencer.fetchInfluencerPlaylists(userId, page),
  ),
  influencerMain: pagesOf('influencerMain', (page) => create().Influencer.fetchInfluencersPlaylists(page)),
  /** With `last` as in `loadPage`. */
  mypilvo: (page: number, last?: number) => {
    const fetchPage = (page: number) => requestPlaylists(create().Playlist.fetchMypilvoPlaylists({ page }));
    return loadPage(playlistLists.mypilvo, page, fetchPage, last);
  },
};

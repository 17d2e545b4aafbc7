import type { PlaylistRecord } from '@/api/operations/playlist';
import type { RegionGroup, Routes } from '@/navigation/routes/route';

export type PlaylistParams = {
  'playlists/show': { playlistId: number; isCommonStack?: boolean };
  'playlists/fix': { playlist: PlaylistRecord };
  'app/search/prefectures': undefined;
  'app/search/playlists': undefined;
  'app/search/playlists/condition': undefined;
  'app/search/playlists/result': undefined;
  'app/search/playlists/filter-main': undefined;
  'app/search/playlists/filter-region-group': undefined;
  'app/search/playlists/filter-area': { item: RegionGroup };
  'app/search/influencers/main': undefined;
  'app/search/influencers/list': undefined;
  'influencers/show': { userId: number };
  'tobisu_life/introduction': undefined;
};

export const playlistRoutes: Routes<PlaylistParams> = {
  'playlists/show': {},
  'playlists/fix': {},
  'app/search/prefectures': {},
  'app/search/playlists': {},
  'app/search/playlists/condition': {},
  'app/search/playlists/result': {},
  'app/search/playlists/filter-main': { hidesTabBar: true },
  'app/search/playlists/filter-region-group': { hidesTabBar: true },
  'app/search/playlists/filter-area': { hidesTabBar: true },
  'app/search/influencers/main': {},
  'app/search/influencers/list': {},
  'influencers/show': {},
  'tobisu_life/introduction': {},
};

/*
 * Defines the playlist and influencer screens: showing a playlist, adding spots to it, searching
 * playlists with a condition and filter pages, and the pages of creators. Apart from the area
 * filter, which needs the chosen region group, the search screens take no parameters, so the
 * search condition itself has to live outside navigation. The filter pages are separate named
 * exports of one module and hide the bottom tabs.
 */
import type { PlaylistRecord } from '@/api/operations/playlist';
import type { RegionGroup, Routes } from '@/navigation/routes/route';

export type PlaylistParams = {
  'playlists/show': { playlistId: number };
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

/**
 * Gives the module itself, so the routes below choose an export by its full name and not a page of
 * a filter object, as the message and plan routes do.
 */
const filter = () => import('@/screens/playlist/playlistFilter');

export const playlistRoutes: Routes<PlaylistParams> = {
  'playlists/show': { load: async () => (await import('@/screens/playlist/PlaylistShow/PlaylistShow')).PlaylistShow },
  'playlists/fix': { load: async () => (await import('@/screens/playlist/AddFixSpot/AddFixSpot')).AddFixSpot },
  'app/search/prefectures': {
    load: async () => (await import('@/screens/playlist/Prefectures/Prefectures')).Prefectures,
  },
  'app/search/playlists': { load: async () => (await import('@/screens/playlist/Playlists/Playlists')).Playlists },
  'app/search/playlists/condition': {
    // Keeps the bottom tabs, unlike the filter pages further down.
    load: async () =>
      (await import('@/screens/playlist/PlaylistsSearchCondition/PlaylistsSearchCondition')).PlaylistsSearchCondition,
  },
  'app/search/playlists/result': {
    load: async () =>
      (await import('@/screens/playlist/SearchPlaylistResult/SearchPlaylistResult')).SearchPlaylistResult,
  },
  'app/search/playlists/filter-main': { load: async () => (await filter()).PlaylistGenreAreaFilter, hidesTabBar: true },
  'app/search/playlists/filter-region-group': {
    load: async () => (await filter()).PlaylistSearchFilterRegionGroup,
    hidesTabBar: true,
  },
  'app/search/playlists/filter-area': {
    load: async () => (await filter()).PlaylistSearchFilterArea,
    hidesTabBar: true,
  },
  'app/search/influencers/main': {
    load: async () => (await import('@/screens/playlist/Influencers/InfluencerPlaylists')).InfluencerPlaylists,
  },
  'app/search/influencers/list': {
    load: async () => (await import('@/screens/playlist/Influencers/Influencers')).Influencers,
  },
  'influencers/show': {
    // Makes creators 3 and 8 separate screens with the ids '3' and '8'. Going from one creator to
    // another therefore adds a screen, and going back shows the first one again. The playlist
    // screen has no such id.
    getId: ({ userId }) => String(userId),
    load: async () =>
      (await import('@/screens/playlist/CreatorPlaylists/CreatorPlaylistsScreen')).CreatorPlaylistsScreen,
  },
  'tobisu_life/introduction': {
    load: async () =>
      (await import('@/screens/playlist/TobisuLifeIntroduction/TobisuLifeIntroduction')).TobisuLifeIntroduction,
  },
};

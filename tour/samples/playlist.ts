import type { PlaylistRecord } from '@/api/operations/playlist';
import type { PlaylistParams } from '@/navigation/routes/playlist';
import type { Samples } from './sample';

export const playlistSamples: Samples<PlaylistParams> = {
  'playlists/show': { playlistId: 900_002 },
  'playlists/fix': { playlist: { id: 11, title: '渋谷さんぽ', hero_image: '' } as PlaylistRecord },
  'app/search/playlists/filter-area': { item: { id: 'kanto', name: '関東', regionsText: '' } },
  'influencers/show': { userId: 101 },
};

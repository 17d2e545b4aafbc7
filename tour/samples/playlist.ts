import type { PlaylistParams } from '@/navigation/routes/playlist';
import type { Samples } from './sample';

export const playlistSamples: Samples<PlaylistParams> = {
  'playlists/show': null,
  'playlists/fix': null,
  'app/search/playlists/filter-area': null,
  'influencers/show': null,
};

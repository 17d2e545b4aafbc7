import type { MapParams } from '@/navigation/routes/map';
import type { Samples } from './sample';

export const mapSamples: Samples<MapParams> = {
  'playlist/map': { playlistId: 900001, searchType: 'display-range' },
  'mypilvo/map': { initialRegion: { latitude: 35.6816, longitude: 139.7662 } },
  'user-page/map': {},
};

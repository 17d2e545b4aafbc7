import type { MapParams } from '@/navigation/routes/map';
import type { Samples } from './sample';

export const mapSamples: Samples<MapParams> = {
  'playlist/map': null,
  'mypilvo/map': null,
  'user-page/map': null,
};

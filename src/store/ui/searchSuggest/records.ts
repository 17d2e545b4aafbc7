import type { PlaylistRecord } from '@/api/operations/playlist';
import type { SpotNameSuggestion } from '@/api/operations/spot';
import { listOf, textOf, withId } from '@/api/replies';

export type PlaylistSuggestRecord = ReturnType<typeof convertPlaylistSuggest>;
export type SpotSuggestRecord = ReturnType<typeof convertSpotSuggest>;

export const convertPlaylistSuggest = (playlist: PlaylistRecord) => ({
  id: withId(playlist).id,
  type: 'playlist' as const,
  title: textOf(playlist.title),
  stationsText: textOf(playlist.stations_text),
  areaIds: listOf(playlist.area_ids),
});

export const convertSpotSuggest = (spot: SpotNameSuggestion) => ({
  id: withId(spot).id,
  name: textOf(spot.name),
  regionId: spot.region_id,
  areaId: spot.area_id || undefined,
  stationId: spot.station_id || undefined,
  latitude: spot.latitude,
  longitude: spot.longitude,
  closed: Boolean(spot.closed),
});

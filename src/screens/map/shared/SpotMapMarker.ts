import type { MapMarkerItem } from '@/components/map/MapMarker';
import type { MapItem } from '@/store/ui/map/records';
import type { Coordinates } from '@/utils/coordinates';

export { MapMarker as SpotMapMarker } from '@/components/map/MapMarker';

export type SpotMarkerItem = MapMarkerItem & { coordinate: Coordinates };

export const toMarkerItem = (item: MapItem): SpotMarkerItem => ({
  id: item.id,
  key: item.key,
  type: item.type,
  name: item.name,
  coordinate: { latitude: item.latitude, longitude: item.longitude },
  summary_status: item.summaryStatus,
  closed: item.closed,
});

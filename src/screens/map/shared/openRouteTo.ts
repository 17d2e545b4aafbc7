import { logEvent, type EventParams } from '@/platform/analytics';
import { hasPosition, type Coordinates } from '@/utils/coordinates';
import { openUrl } from '@/utils/openUrl';
import { pinUrl } from '@/utils/urls';

/** A map's route button, for what is selected on it. */
export function openRouteTo(place: (Coordinates & { gmPlaceId?: string }) | undefined, logged?: EventParams) {
  if (!place) return;
  logEvent('open_route_gmap', logged);
  if (place.gmPlaceId || hasPosition(place)) openUrl(pinUrl(place, place.gmPlaceId));
}

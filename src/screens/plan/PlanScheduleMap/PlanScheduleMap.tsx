import { MapArea, regionAround } from '@/components/map/MapArea';
import { ScheduleMapMarker } from '@/components/map/ScheduleMapMarker';
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { logEvent } from '@/platform/analytics';
import { PlaceMapPage } from '@/screens/plan/PlaceMapPage';
import { openMapUrl } from '@/utils/openUrl';

/** Where an item's place is, for the places that have no page of their own. */
export const PlanScheduleMap = () => {
  const { name, latitude, longitude, routeUrl } = useAppRoute<'plan/schedule/map'>().params;
  const pin = { id: 1, title: name, latitude, longitude };
  const openRoute = () => {
    logEvent('open_route_gmap');
    openMapUrl(routeUrl);
  };
  return (
    <PlaceMapPage title={name}>
      <MapArea initialRegion={regionAround(pin)} onPressRoute={openRoute}>
        <ScheduleMapMarker selected item={pin} />
      </MapArea>
    </PlaceMapPage>
  );
};

import { SpotType } from '@/api/enums';
import { regionAround } from '@/components/map/MapArea';
import { MapMarker } from '@/components/map/MapMarker';
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { AppMap } from '@/platform/AppMap';
import { PlaceMapPage } from '@/screens/plan/PlaceMapPage';
import { SummaryStatusType } from '@/store/enums';

const PLAIN_SPOT = { type: SpotType.Standard, summary_status: SummaryStatusType.default, closed: false };

/** Where the station lies that the editor has as its place. */
export const StationMap = () => {
  const { id, name, latLng } = useAppRoute<'plan/schedule/edit/station-map'>().params;
  return (
    <PlaceMapPage title={name}>
      <AppMap showsUserLocation initialRegion={regionAround(latLng, 0.02)}>
        <MapMarker selected disableRightIcon item={{ ...PLAIN_SPOT, id, key: String(id), name }} coordinate={latLng} />
      </AppMap>
    </PlaceMapPage>
  );
};

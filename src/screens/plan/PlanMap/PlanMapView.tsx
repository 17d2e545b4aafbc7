import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState, type RefObject } from 'react';
import { BusStopMapMarker, stopsAround } from '@/components/map/BusStopMapMarker';
import { keltobusStations } from '@/components/map/keltobusStations';
import { MapArea, regionAround } from '@/components/map/MapArea';
import { ScheduleMapMarker } from '@/components/map/ScheduleMapMarker';
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { logEvent } from '@/platform/analytics';
import type { AppMapHandle, AppMapProps, Region } from '@/platform/AppMap.types';
import { isAndroid } from '@/platform/device';
import { pinTitle } from '@/screens/plan/PlanMap/pinTitle';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { ScheduleMapItem } from '@/store/plan/map/records';
import { fetch as fetchPins } from '@/store/plan/map/thunks';
import { selectQorvanStations } from '@/store/qorvanBusStations/selectors';
import { showErrorBanner } from '@/utils/AlertHelper';
import {
  BUS_STOP_ZOOM,
  calculateBBoxEx,
  returnMapZoomEx,
  TOKYO_STATION,
  type Box,
  type Size,
} from '@/utils/mapGeometry';
import { openUrl } from '@/utils/openUrl';
import { pinUrl } from '@/utils/urls';

type Props = {
  mapRef: RefObject<AppMapHandle | null>;
  items: ScheduleMapItem[];
  selected?: ScheduleMapItem;
  onPressMarker: (item: { id: number }) => void;
};

export const PlanMapView = ({ mapRef, items, selected, onPressMarker }: Props) => {
  const { initialRegion = TOKYO_STATION } = useAppRoute<'plan/map'>().params;
  const locale = useAppSelector(({ appParam }) => appParam.locale);
  const { closeBox, handlers } = useInjection(mapRef, items);

  const onPressRoute = () => {
    if (!selected) return;
    logEvent('open_route_gmap');
    openUrl(pinUrl(selected, selected.gmPlaceId));
  };

  return (
    <MapArea mapRef={mapRef} initialRegion={regionAround(initialRegion)} onPressRoute={onPressRoute} {...handlers}>
      {closeBox && <BusStops box={closeBox} />}
      {items.map((item) => (
        <ScheduleMapMarker
          key={item.id}
          rightArrowEnabled
          item={{ ...item, title: pinTitle(locale, item) }}
          selected={item.id === selected?.id}
          onPress={onPressMarker}
        />
      ))}
    </MapArea>
  );
};

/** A plan that was opened from a partner's page shows that partner's stops. */
const BusStops = ({ box }: { box: Box }) => {
  const { isZudorovoriz, isVelora } = useAppRoute<'plan/map'>().params;
  const qorvanStations = useAppSelector(selectQorvanStations);
  const stops = isZudorovoriz ? qorvanStations : isVelora ? keltobusStations : [];
  return stopsAround(stops, box).map((stop) => <BusStopMapMarker key={stop.id} id={stop.id} item={stop} />);
};

/** The top leaves room for the cards. */
const FIT_PADDING = { top: 170, right: 50, bottom: 50, left: 50 };

const useInjection = (mapRef: Props['mapRef'], items: ScheduleMapItem[]) => {
  const dispatch = useAppDispatch();
  const { planId } = useAppRoute<'plan/map'>().params;
  const layout = useRef<Size>(undefined);
  const fitted = useRef(false);
  const lastBox = useRef<Box>(undefined);
  // What the map shows, while that is close enough for bus stops.
  const [closeBox, setCloseBox] = useState<Box>();

  useEffect(() => {
    if (fitted.current || items.length === 0) return;
    fitted.current = true;
    if (!mapRef.current?.wasMoved()) mapRef.current?.fitToCoordinates(items, { edgePadding: FIT_PADDING });
  }, [items, mapRef]);

  async function load(box: Box) {
    lastBox.current = box;
    // Pins that are there stay, but a map without any would pass for a plan without places.
    if (!(await dispatch(fetchPins(planId, box))) && !fitted.current) showErrorBanner();
  }

  // The page that an item was opened on may have changed or deleted it.
  const isInView = useIsFocused();
  const reload = useEffectEvent(() => lastBox.current && void load(lastBox.current));
  useEffect(() => {
    if (isInView) reload();
  }, [isInView]);

  const handlers = {
    onLayout: ({ nativeEvent }) => (layout.current = nativeEvent.layout),
    // On Android `onRegionChangeComplete` doesn't come until the map is moved.
    onMapReady: () => isAndroid && load([135, 43, 135, 43]),
    onRegionChangeComplete(region: Region) {
      if (!layout.current?.width) return;
      const zoom = returnMapZoomEx(region, layout.current);
      const box = calculateBBoxEx(region, zoom, layout.current);
      load(box);
      setCloseBox(zoom > BUS_STOP_ZOOM ? box : undefined);
    },
  } satisfies AppMapProps;
  return { closeBox, handlers };
};

import { useEffect, useRef } from 'react';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import type { AppMapHandle } from '@/platform/AppMap.types';
import { PlaceMapPage } from '@/screens/plan/PlaceMapPage';
import { PlanMapView } from '@/screens/plan/PlanMap/PlanMapView';
import { PlanThumbHeader, type PlanThumbHeaderHandle } from '@/screens/plan/PlanMap/PlanThumbHeader';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchPlanDetail } from '@/store/plan/detail/thunks';
import type { ScheduleMapItem } from '@/store/plan/map/records';
import { selectScheduleMapItems, selectSelectedMapItem } from '@/store/plan/map/selectors';
import { actions } from '@/store/plan/map/slice';
import { selectPlan } from '@/store/plan/selectors';

/** A plan's places as pins on a map, and as cards across its top. */
export const PlanMap = () => {
  const { plan, items, selected, mapRef, headerRef, onPressMarker, onPressItem } = useInjection();
  if (!plan) return null;
  const title = plan.title || Translator.t('general.text.untitled');
  return (
    <PlaceMapPage key={plan.id} title={title}>
      <PlanMapView mapRef={mapRef} items={items} selected={selected} onPressMarker={onPressMarker} />
      <PlanThumbHeader ref={headerRef} items={items} selectedId={selected?.id} onPressItem={onPressItem} />
    </PlaceMapPage>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { planId } = useAppRoute<'plan/map'>().params;
  const plan = useAppSelector((state) => selectPlan(state, planId));
  const items = useAppSelector((state) => selectScheduleMapItems(state, planId));
  const selected = useAppSelector(selectSelectedMapItem);
  const mapRef = useRef<AppMapHandle>(null);
  const headerRef = useRef<PlanThumbHeaderHandle>(null);

  useEffect(() => {
    dispatch(fetchPlanDetail(planId));
    return () => void dispatch(actions.clear());
  }, [dispatch, planId]);

  /** The first press selects an item, both its pin and its card; the second opens it. */
  function press(schedId: number, event: string, follow: () => void) {
    if (schedId === selected?.id) {
      logEvent(event, { plan_id: planId, sched_id: schedId });
      navigation.navigate('plan/schedule', { planId, schedId });
    } else {
      dispatch(actions.setSelectedId(schedId));
      follow();
    }
  }

  return {
    plan,
    items,
    selected,
    mapRef,
    headerRef,
    onPressMarker: (item: { id: number }) =>
      press(item.id, 'plan_map_marker', () => headerRef.current?.moveToItem(item)),
    onPressItem: ({ id, latitude, longitude }: ScheduleMapItem) =>
      press(id, 'plan_map_thumb', () => mapRef.current?.animateCamera({ center: { latitude, longitude } })),
  };
};

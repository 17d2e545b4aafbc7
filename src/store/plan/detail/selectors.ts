import type { ScheduleList, TabKey } from '@/store/plan/detail/slice';
import type { RootState } from '@/store/rootReducer';

const listsOf = ({ plan }: RootState, planId: number) =>
  plan.detail.schedules.planId === planId ? plan.detail.schedules : undefined;

/** Nothing before the tab's first request, and while the lists are another plan's. */
export function selectScheduleList(state: RootState, planId: number, tab: TabKey): ScheduleList | undefined {
  const lists = listsOf(state, planId);
  return tab.isAll ? lists?.allData : lists?.otherTabData[tab.tabKey];
}

/** Where the trip begins, as far as the loaded items tell. */
export function selectFirstPlace(state: RootState, planId: number) {
  for (const id of listsOf(state, planId)?.allData.recordIds ?? []) {
    const place = state.entities.schedules[id]?.place;
    if (place?.latitude && place.longitude) return place;
  }
}

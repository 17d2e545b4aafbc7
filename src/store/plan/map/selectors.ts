import { createSelector } from '@reduxjs/toolkit';
import type { ScheduleMapItem } from '@/store/plan/map/records';
import type { RootState } from '@/store/rootReducer';

export const selectScheduleMapItems = createSelector(
  (state: RootState) => state.plan.map.recordIds,
  (state: RootState) => state.entities.scheduleMapItems,
  (_: RootState, planId: number) => planId,
  (ids, items, planId) => ids.flatMap((id) => items[id] ?? []).filter((item) => item.planId === planId),
);

/** From the table, so that it outlives an answer about another part of the map. */
export const selectSelectedMapItem = ({ plan, entities }: RootState): ScheduleMapItem | undefined =>
  plan.map.selectedId ? entities.scheduleMapItems[plan.map.selectedId] : undefined;

import { createSelector } from '@reduxjs/toolkit';
import type { CurrencyRecord } from '@/store/masters/records';
import type { PlanRecord } from '@/store/plan/records';
import type { ScheduleRecord } from '@/store/plan/scheduleRecords';
import type { RootState } from '@/store/rootReducer';

export const selectPlan = (state: RootState, planId: number): PlanRecord | undefined => state.entities.plans[planId];

export const selectIsOwner = (state: RootState, planId: number) =>
  selectPlan(state, planId)?.userId === state.user.user.id;

export const selectSchedule = (state: RootState, schedId?: number): ScheduleRecord | undefined =>
  schedId ? state.entities.schedules[schedId] : undefined;

export const selectCurrency = (state: RootState, currencyId?: number): CurrencyRecord | undefined =>
  currencyId ? state.entities.currencies[currencyId] : undefined;

/** The user's own plans, in the order of their list. */
export const selectMyPlans = createSelector(
  (state: RootState) => state.plan.mypilvo.recordIds,
  (state: RootState) => state.entities.plans,
  (ids, plans) => ids.flatMap((id) => plans[id] ?? []),
);

export interface CoverTemplateItem {
  id: number;
  uri: string;
}

export const selectCoverImages = createSelector(
  (state: RootState) => state.planCoverImages.recordIds,
  (state: RootState) => state.entities.planCoverImages,
  (ids, images): CoverTemplateItem[] =>
    ids.flatMap((id) => images[id] ?? []).map(({ id, heroImage }) => ({ id, uri: heroImage })),
);

import { createSelector } from '@reduxjs/toolkit';
import type { PlanMember } from '@/store/plan/records';
import { selectPlan } from '@/store/plan/selectors';
import type { RootState } from '@/store/rootReducer';

/** The owner, whom the pages leave out, and then the members loaded so far. */
export const selectMembers = createSelector(
  selectPlan,
  (state: RootState) => state.planMembers.recordIds,
  (state: RootState) => state.entities.planMembers,
  (plan, ids, members): PlanMember[] => {
    const loaded = ids.flatMap((id) => members[id] ?? []);
    if (!plan) return loaded;
    const { id: planId, userId, userName: displayName, userImage: heroImage } = plan;
    return [{ _id: `${planId}-owner`, planId, userId, displayName, heroImage, role: 'owner' }, ...loaded];
  },
);

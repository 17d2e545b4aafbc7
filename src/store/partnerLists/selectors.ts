/*
 * Joins a partner's stored ids to the tables of playlists and plans, in the order of the ids. An
 * id without a table entry gives `[]`, which `flatMap` drops, so callers get no holes.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { ListPartner } from '@/store/partnerLists/slice';
import type { RootState } from '@/store/rootReducer';

export const selectPartnerPlaylists = createSelector(
  (state: RootState, partner: ListPartner) => state[partner].playlists.recordIds,
  (state: RootState) => state.entities.playlists,
  (ids, playlists) => ids.flatMap((id) => playlists[id] ?? []),
);

export const selectPartnerPlans = createSelector(
  (state: RootState, partner: ListPartner) => state[partner].plans.recordIds,
  (state: RootState) => state.entities.plans,
  (ids, plans) => ids.flatMap((id) => plans[id] ?? []),
);

/*
 * Keeps what two partners' pages list: ids for playlists and plans, whose records are in the
 * entity tables, and whole objects for popular spots, which go through no table. `listsOf` builds
 * a partner's actions and reducers from one prefix, and the thunks reach both through
 * `partnerLists`.
 */
import { combineReducers, createAction, createReducer } from '@reduxjs/toolkit';
import type { TieUpPopularSpot } from '@/api/operations/zudorovoriz';
import { recordsAction, type RecordKey, type TableName } from '@/store/entities/tables';
import { pageData } from '@/store/partnerPages/slice';

/**
 * The former ids are ignored, not merged: after 1 and 2, a reply with 3 leaves 3 alone.
 */
const idsOf = <T extends TableName>(setRecords: ReturnType<typeof recordsAction<T>>) =>
  createReducer({ recordIds: [] as RecordKey[] }, (builder) =>
    builder.addCase(setRecords, (_, { payload }) => ({ recordIds: payload.result })),
  );

/** A partner's playlists, plans and popular spots. Each reply is a whole list. */
function listsOf(prefix: string) {
  const actions = {
    setPlaylists: recordsAction(`${prefix}/playlists/setRecords`, 'playlists'),
    setPlans: recordsAction(`${prefix}/plans/setRecords`, 'plans'),
    setSpots: createAction<TieUpPopularSpot[]>(`${prefix}/spots/setRecords`),
  };
  const reducers = {
    playlists: idsOf(actions.setPlaylists),
    plans: idsOf(actions.setPlans),
    spots: createReducer({ spots: [] as TieUpPopularSpot[] }, (builder) =>
      builder.addCase(actions.setSpots, (_, { payload }) => ({ spots: payload })),
    ),
  };
  return { actions, reducers };
}

/**
 * The keys are also the names of the state's branches: the selectors read `state[partner]` by
 * them.
 */
export const partnerLists = { zudorovoriz: listsOf('zudorovoriz'), zendra: listsOf('zendra') };
export type ListPartner = keyof typeof partnerLists;

export const zendraBasic = pageData('zendra/basic', { keyVisual: '', campaignCardImage: '' });

export const zudorovoriz = combineReducers(partnerLists.zudorovoriz.reducers);
export const zendra = combineReducers({ ...partnerLists.zendra.reducers, basic: zendraBasic.reducer });

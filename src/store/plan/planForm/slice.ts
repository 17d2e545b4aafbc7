import { createReducer } from '@reduxjs/toolkit';
import { recordsAction } from '@/store/entities/tables';
import { fieldActions } from '@/store/fieldActions';
import { chainReducers } from '@/store/paginatedList';
import type { PlanRecord } from '@/store/plan/records';
import { resetAction } from '@/store/requests';

export type PlanFormCoverImage =
  /** A photo of the device: `data` is its bytes in Base64. */
  { type: 'manual'; uri: string; data: string; mime: string } | { type: 'template'; id: number; uri: string };

export interface PlanForm {
  title: string;
  overview: string;
  /** None while the plan keeps its cover. */
  coverImage?: PlanFormCoverImage;
  /** The version that filled the form. Another member may have stored a newer one since. */
  original?: PlanRecord;
  unanswered?: UnansweredPlan;
}

/** Saves that got no answer. They may be stored all the same, so the next one looks for them first. */
export interface UnansweredPlan {
  /** What each has sent. */
  sent: Pick<PlanForm, 'title' | 'overview'>[];
  /** The highest id of the plans that were known before: a new plan's is above it. */
  newestId: number;
}

const initialState = (): PlanForm => ({ title: '', overview: '' });

export const PLAN_FORM = 'plan/planForm';

const fields = fieldActions(initialState, {
  setTitle: ['Plan/planForm/setTitle', 'title'],
  setOverview: ['Plan/planForm/setOverview', 'overview'],
  setCoverImage: ['Plan/planForm/setCoverImage', 'coverImage'],
  setOriginal: ['Plan/planForm/setOriginal', 'original'],
  setUnanswered: ['Plan/planForm/setUnanswered', 'unanswered'],
});

export const actions = {
  ...fields.actions,
  setRecords: recordsAction('Plan/planForm/setRecords', 'plans'),
  clear: resetAction('Plan/planForm/clear', PLAN_FORM),
};

export const reducer = chainReducers(
  fields.reducer,
  createReducer(initialState, (builder) => builder.addCase(actions.clear, initialState)),
);

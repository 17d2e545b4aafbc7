/*
 * Looks up a spot's evaluation; no id, or 0, gives undefined.
 */
import type { SpotEvaluation } from '@/store/evaluates/records';
import type { RootState } from '@/store/rootReducer';

export const selectEvaluate = (state: RootState, spotId?: number): SpotEvaluation | undefined =>
  spotId ? state.entities.evaluates[spotId] : undefined;

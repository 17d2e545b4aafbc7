/*
 * Fills gaps in the stored preferences and records today's date for visits and review requests,
 * which the date selectors later read.
 */
import { languageTag } from '@/i18n/Translator';
import { actions } from '@/store/appParam/slice';
import type { AppThunk } from '@/store/store';
import { today } from '@/utils/dates';

/** Preferences that came with later versions are missing from what an older one stored. */
export const initialize = (): AppThunk => (dispatch, getState) => {
  const { isDisplayPlanRoute, locale, quickGuideEnabled } = getState().appParam;
  // The flags are compared with `undefined` so that a stored `false`, the user's own choice,
  // survives; an empty `locale` is replaced too.
  if (isDisplayPlanRoute === undefined) dispatch(actions.setIsDisplayPlanRoute(true));
  if (!locale) dispatch(actions.setLocale(languageTag));
  if (quickGuideEnabled === undefined) dispatch(actions.setQuickGuideEnable(true));
};

export const setLoginHistories = (): AppThunk => (dispatch) => {
  dispatch(actions._setLoginHistories(today()));
};

export const setAppReviewLastShowDate = (): AppThunk => (dispatch) => {
  dispatch(actions._setAppReviewLastShowDate(today()));
};

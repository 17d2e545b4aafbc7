import { subDays } from 'date-fns/subDays';
import type { RootState } from '@/store/rootReducer';
import { dateFormat, toDate } from '@/utils/dates';

const REVIEW_PAUSE = 90;
const LONG_ABSENCE = 10;

/*
 * A screen that reads these at every change of the store gives them the time at which it opened: by the clock they would
 * turn true in the middle of something else.
 */

/** Whether the home screen was opened the day before too. */
export const selectContinuousLogin = ({ appParam }: RootState, now = Date.now()): boolean =>
  !!appParam.loginHistories?.includes(dateFormat('ja', subDays(now, 1), 'yyyy-mm-dd'));

export const selectPast10DayFromLastLogin = ({ appParam }: RootState, now = Date.now()): boolean => {
  const last = appParam.loginHistories?.[0];
  return !!last && toDate(last) < subDays(now, LONG_ABSENCE);
};

/** The user isn't asked for a review twice within three months. */
export const selectCanShowAppReview = ({ appParam }: RootState, now = Date.now()): boolean => {
  const last = appParam.appReviewLastShowDate;
  return !last || toDate(last) < subDays(now, REVIEW_PAUSE);
};

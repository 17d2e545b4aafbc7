import { subDays } from 'date-fns/subDays';
import type { RootState } from '@/store/rootReducer';
import { dateFormat, toDate } from '@/utils/dates';

const REVIEW_PAUSE = 90;
const LONG_ABSENCE = 10;

/** Whether the home screen was opened the day before too. */
export const selectContinuousLogin = ({ appParam }: RootState): boolean =>
  !!appParam.loginHistories?.includes(dateFormat('ja', subDays(new Date(), 1), 'yyyy-mm-dd'));

export const selectPast10DayFromLastLogin = ({ appParam }: RootState): boolean => {
  const last = appParam.loginHistories?.[0];
  return !!last && toDate(last) < subDays(new Date(), LONG_ABSENCE);
};

/** The user isn't asked for a review twice within three months. */
export const selectCanShowAppReview = ({ appParam }: RootState): boolean => {
  const last = appParam.appReviewLastShowDate;
  return !last || toDate(last) < subDays(new Date(), REVIEW_PAUSE);
};

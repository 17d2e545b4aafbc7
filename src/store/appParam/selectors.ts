import { subDays } from 'date-fns/subDays';
import type { RootState } from '@/store/rootReducer';
import { dateFormat, toDate } from '@/utils/dates';

const REVIEW_PAUSE = 90;
const LONG_ABSENCE = 10;

/** Whether the home screen was opened yesterday too. */
export const selectContinuousLogin = ({ appParam: { loginHistories, locale } }: RootState): boolean =>
  !!loginHistories?.includes(dateFormat(locale, subDays(new Date(), 1), 'yyyy-mm-dd'));

export const selectPast10DayFromLastLogin = ({ appParam: { loginHistories } }: RootState): boolean => {
  const last = loginHistories?.[0];
  return !!last && toDate(last) < subDays(new Date(), LONG_ABSENCE);
};

/** The user isn't asked for a review twice within three months. */
export const selectCanShowAppReview = ({ appParam: { appReviewLastShowDate: last } }: RootState): boolean =>
  !last || toDate(last) < subDays(new Date(), REVIEW_PAUSE);

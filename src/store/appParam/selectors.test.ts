/*
 * Checks the date selectors against a clock stopped at noon on 15 March 2026, local time. Each
 * case puts its dates into a copy of a new store's state, so nothing carries over between cases.
 */
import {
  selectCanShowAppReview,
  selectContinuousLogin,
  selectPast10DayFromLastLogin,
} from '@/store/appParam/selectors';
import { createStore } from '@/store/createStore';

const now = new Date(2026, 2, 15, 12);

test.each([
  { histories: [], yesterday: false, longAgo: false },
  { histories: ['2026-03-15', '2026-03-14'], yesterday: true, longAgo: false },
  { histories: ['2026-03-13'], yesterday: false, longAgo: false },
  { histories: ['2026-03-04'], yesterday: false, longAgo: true },
])('home screen opened on $histories', ({ histories, yesterday, longAgo }) => {
  jest.useFakeTimers({ now });
  const state = createStore().getState();
  const opened = { ...state, appParam: { ...state.appParam, loginHistories: histories } };
  expect(selectContinuousLogin(opened)).toBe(yesterday);
  expect(selectPast10DayFromLastLogin(opened)).toBe(longAgo);
});

// Ninety days before the stopped clock is noon on 15 December 2025: the 17th lies within the
// pause, the 14th before it. Someone never asked may be asked.
test.each([
  [undefined, true],
  ['2025-12-17', false],
  ['2025-12-14', true],
])('asked for a review on %s: may be asked again %s', (appReviewLastShowDate, expected) => {
  jest.useFakeTimers({ now });
  const state = createStore().getState();
  expect(selectCanShowAppReview({ ...state, appParam: { ...state.appParam, appReviewLastShowDate } })).toBe(expected);
});

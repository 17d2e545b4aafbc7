import { useEffect, useState } from 'react';
import { AppReviewHelper } from '@/components/appReview/AppReviewHelper';
import { logEvent } from '@/platform/analytics';
import { GOOGLE_TEST_ACCOUNT_ID } from '@/platform/config';
import { asksAhead, requestLocationPermission } from '@/platform/location';
import { registerForPush } from '@/screens/discover/DiscoverMain/registerForPush';
import {
  selectCanShowAppReview,
  selectContinuousLogin,
  selectPast10DayFromLastLogin,
} from '@/store/appParam/selectors';
import { setLoginHistories } from '@/store/appParam/thunks';
import { resumeConditions } from '@/store/discovery/thunks';
import { refreshMyUser } from '@/store/home/thunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { NoticeAction } from '@/store/notices/NoticeAction';
import { fetchFollowingUsers } from '@/store/share/thunks';
import type { AppThunk } from '@/store/store';
import { lists as mypilvoLists } from '@/store/ui/mypilvo/slice';
import { lists as folderLists } from '@/store/ui/mypilvoFolder/slice';
import { fetchNewOfficialized } from '@/store/user/thunks';
import { sleep } from '@/utils/sleep';
import { useReturnToForeground } from '@/utils/useReturnToForeground';

/** What the app does once a signed-in user has reached the home screen. */
export function useHomeStart() {
  const dispatch = useAppDispatch();
  const currentUserId = useAppSelector(({ user }) => user.user.id);
  // As they are when the screen opens: the clock, or a flight, would turn them true in the middle of something else.
  const [mayAsk] = useState(useAppSelector((state) => selectContinuousLogin(state) && selectCanShowAppReview(state)));
  const [wasLongAway] = useState(useAppSelector(selectPast10DayFromLastLogin));
  const wantsReview = useAppSelector(
    ({ appParam, spots }) => mayAsk && appParam.swipped && !appParam.appReviewed && !spots.appReviewedWithinSession,
  );

  useEffect(() => dispatch(resumeConditions()), [dispatch]);

  useEffect(() => {
    if (!wasLongAway) return;
    dispatch(mypilvoLists.visitedPersistent.clear());
    dispatch(folderLists.visitedPersistent.clear());
  }, [dispatch, wasLongAway]);

  useEffect(() => {
    if (asksAhead) requestLocationPermission().catch(() => {});
    // Only now: the steps above ask when the home screen was last open.
    dispatch(setLoginHistories());
  }, [dispatch]);

  useEffect(() => {
    if (!wantsReview) return;
    logEvent('app_review', { from: 'discover' });
    AppReviewHelper.showNative();
  }, [wantsReview]);

  useEffect(() => {
    if (currentUserId && currentUserId !== GOOGLE_TEST_ACCOUNT_ID) dispatch(registerForPush());
  }, [dispatch, currentUserId]);

  useEffect(() => {
    dispatch(fetchNews());
    // The friends tab waits for this before it chooses its first list.
    dispatch(fetchFollowingUsers());
  }, [dispatch]);
  useReturnToForeground(async () => {
    await sleep(600);
    dispatch(fetchNews());
    // Another device may have changed it, and some screens save what they know of it.
    dispatch(refreshMyUser());
  });
}

const fetchNews = (): AppThunk => (dispatch) => {
  dispatch(fetchNewOfficialized());
  dispatch(fetchNotices());
};

const fetchNotices = (): AppThunk => (dispatch) => {
  const notices = new NoticeAction(dispatch);
  notices.fetchEveryoneNotices();
  notices.fetchPersonalNotices();
};

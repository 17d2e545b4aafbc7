/*
 * Decides which announcement the home screen shows next, from stored flags and what has happened
 * in this run. A selector names the next step, an effect waits for a pause while the screen is
 * focused, and then the step is opened. Closing changes the flags, which leads the selector to the
 * following step. When nothing is left, the store is told that the half modal may come.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { logEvent } from '@/platform/analytics';
import { actions as appParam } from '@/store/appParam/slice';
import { actions as appTmpParam } from '@/store/appTmpParam/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { resetNewOfficialized, resetSpecialOfficialized } from '@/store/user/thunks';
import { sleep } from '@/utils/sleep';

/** The names are those that analytics gets. */
type Announcement = 'tutorial' | 'notification' | 'officialized';

export const logModal = (name: Announcement | 'quickguide', action: string) =>
  logEvent('modal', { screen: 'app/home/main', name, action });

/** The screen is seen for a moment before anything covers it, also between two modals. */
const PAUSE = 500;

/** Opens what the home screen has to tell, one at a time, and the quick guide last. */
export function useAnnouncements() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const newsItem = useAppSelector(({ user }) => user.new_officialized_item);
  const [announcement, setAnnouncement] = useState<Announcement>();
  const [isQuickGuideOffered, setIsQuickGuideOffered] = useState(false);
  const [isNewsSeen, setIsNewsSeen] = useState(false);

  // The order of the checks is the order of showing. News wait while the quick guide is open, so
  // they can't cover it.
  const next = useAppSelector(({ appParam, appTmpParam, user }) => {
    if (!appParam.isShownTutorial) return 'tutorial';
    if (!isNewsSeen && !appTmpParam.isShowQuickGuide) {
      if (user.sp_notification) return 'notification';
      if (user.new_officialized) return 'officialized';
    }
    return isQuickGuideOffered || !appParam.quickGuideEnabled || appTmpParam.hideQuickGuide ? 'ready' : 'quickguide';
  });

  // An effect event sees the values of the latest render when the timer fires, without being a
  // dependency of the effect.
  const open = useEffectEvent(() => {
    if (next === 'ready') {
      setTimeout(() => dispatch(appTmpParam.setIsReadyHalfModal(true)), 300);
      return;
    }
    logModal(next, 'open');
    if (next === 'quickguide') {
      dispatch(appTmpParam.setIsQuickGuide(true));
      setIsQuickGuideOffered(true);
    } else {
      setAnnouncement(next);
    }
  });
  useEffect(() => {
    // While an announcement is open no timer runs; closing it runs the effect again. Losing focus
    // during the pause cancels the timer.
    if (!isFocused || announcement) return;
    const timer = setTimeout(open, PAUSE);
    return () => clearTimeout(timer);
  }, [isFocused, announcement, next]);

  /** Whichever news was closed, both count as seen: in this run even if the backend doesn't get to know. */
  const clearNews = async () => {
    setAnnouncement(undefined);
    setIsNewsSeen(true);
    // The flag is lifted only if both results are truthy, so that later news can open again.
    // Otherwise it stays, and the same news doesn't come back at once.
    const cleared = await Promise.all([dispatch(resetNewOfficialized()), dispatch(resetSpecialOfficialized())]);
    if (cleared.every(Boolean)) setIsNewsSeen(false);
  };

  return {
    announcement,
    onPressCloseTutorial() {
      logModal('tutorial', 'close');
      setAnnouncement(undefined);
      dispatch(appParam.setIsShownTutorial(true));
    },
    onCloseNews() {
      if (announcement) logModal(announcement, 'close');
      clearNews();
    },
    onPressShowMoreOfficialize() {
      logModal('officialized', 'show_more');
      clearNews();
      // `newsItem` was read at render, so the clearing that has just begun can't take it away
      // here.
      if (newsItem) navigation.navigate('app/settings/notifications/detail', { notice: newsItem });
    },
    async onPressShowMoreSpNotification() {
      logModal('notification', 'show_more');
      clearNews();
      await sleep(PAUSE);
      navigation.navigate('app/settings/notifications', { personal: true });
    },
  };
}

/*
 * Shows a progress bar while the store says that the matching is being processed, and the list of
 * matches in any other status. During the wait one timer fetches the matches and another moves the
 * bar; the fetched status ends the wait through the store.
 */
import { useEffect, useState } from 'react';
import { Page } from '@/components/page/Page';
import { logEvent } from '@/platform/analytics';
import { MatchList } from '@/screens/share/Matching/MatchList';
import { MatchProgressBar } from '@/screens/share/Matching/MatchProgressBar';
import { ShareMatchingHeader } from '@/screens/share/Matching/ShareMatchingHeader';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearStatus, fetchMatches } from '@/store/matching/thunks';
import { createStyle, useTheme } from '@/theme/theme';

export const MatchingScreen = () => {
  const styles = useStyles();
  const { isWaiting, progress } = useInjection();
  return (
    <Page header={<ShareMatchingHeader />} style={styles.body}>
      {isWaiting ? <MatchProgressBar progress={progress} /> : <MatchList />}
    </Page>
  );
};

/** In ms. */
const POLL_EVERY = 2000;
const STEP_EVERY = 100;
/** The bar tells only that the app waits: after so many steps it is full, and begins again. */
const STEPS = 50;

const useInjection = () => {
  const dispatch = useAppDispatch();
  const isWaiting = useAppSelector(({ matching }) => matching.status === 'processing');
  // `Date.now` is passed, not called: React runs it on the first render only, so the wait is
  // measured from the opening.
  const [openedAt] = useState(Date.now);
  const [step, setStep] = useState(0);

  useEffect(() => {
    if (!isWaiting) {
      logEvent('matching_wait', { waiting_sec: Math.ceil((Date.now() - openedAt) / 1000) });
      return;
    }
    // `setInterval` waits before its first call, so the first fetch goes out after 2 seconds.
    const timers = [
      setInterval(() => dispatch(fetchMatches()), POLL_EVERY),
      setInterval(() => setStep((last) => (last + 1) % (STEPS + 1)), STEP_EVERY),
    ];
    return () => timers.forEach(clearInterval);
  }, [dispatch, isWaiting, openedAt]);

  // Runs on leaving only. In the effect above, the clean-up would also run as soon as the wait
  // ends.
  useEffect(() => () => dispatch(clearStatus()), [dispatch]);

  // Steps run from 0 to 50, so 25 gives 0.5, and the full bar is drawn once before it starts
  // again.
  return { isWaiting, progress: step / STEPS };
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({ body: { backgroundColor: color.GREY_100 } });
};

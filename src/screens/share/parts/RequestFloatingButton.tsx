/*
 * Shows a floating bar with the number of waiting follow requests, and opens their screen when it
 * is pressed. The number comes from the store, so the bar comes and goes with it.
 */
import { ArrowRightIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { FloatingBar } from '@/screens/share/parts/FloatingBar';
import { useAppSelector } from '@/store/hooks';
import { useTheme } from '@/theme/theme';

/** Leads to the follow requests, as long as some are waiting. */
export const RequestFloatingButton = () => {
  const { color } = useTheme();
  const navigation = useAppNavigation();
  const requestCount = useAppSelector(({ userNotification }) => userNotification.followRequestCount);
  // Has to stay below the hooks: React needs the same hooks on every render, also when the count
  // falls to 0.
  if (requestCount <= 0) return null;
  return (
    <FloatingBar
      text={Translator.t('share.followRequest.receiveFollowRequest', { request_count: requestCount })}
      color="CORAL_400"
      ground="GREY_50"
      right={<ArrowRightIcon style={{ width: 16, color: color.CORAL_400 }} />}
      onPress={() => {
        logEvent('click_follow_request');
        navigation.navigate('app/share/follow-request');
      }}
    />
  );
};

import { useEffect } from 'react';
import { useDynamicLinkListener } from '@/navigation/listeners/useDynamicLinkListener';
import { usePushNotificationListener } from '@/navigation/listeners/usePushNotificationListener';
import { useRouteOpener } from '@/navigation/listeners/useRouteOpener';
import { useUniversalLinkListener } from '@/navigation/listeners/useUniversalLinkListener';
import { forgetLaunchingAddress } from '@/platform/addresses';

/** Opens the screens that links and push messages name, once there are screens to open. */
export const NavigationListener = ({ ready }: { ready: boolean }) => {
  useUniversalLinkListener(ready);
  useDynamicLinkListener(ready);
  usePushNotificationListener(ready);
  useRouteOpener(ready);
  useEffect(() => {
    if (ready) forgetLaunchingAddress();
  }, [ready]);
  return null;
};

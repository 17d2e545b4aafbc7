import { useEffect } from 'react';
import { useDynamicLinkListener } from '@/navigation/listeners/useDynamicLinkListener';
import { usePushNotificationListener } from '@/navigation/listeners/usePushNotificationListener';
import { useRouteOpener } from '@/navigation/listeners/useRouteOpener';
import { useUniversalLinkListener } from '@/navigation/listeners/useUniversalLinkListener';
import { forgetLaunchingAddress } from '@/platform/addresses';
import { actions as appParam } from '@/store/appParam/slice';
import { useAppDispatch } from '@/store/hooks';

/** Opens the screens that links and push messages name, once there are screens to open. */
export const NavigationListener = ({ ready }: { ready: boolean }) => {
  useUniversalLinkListener(ready);
  useDynamicLinkListener(ready);
  usePushNotificationListener(ready);
  useRouteOpener(ready);
  useEffect(() => {
    if (ready) forgetLaunchingAddress();
  }, [ready]);

  // The listeners above have skipped the link that launched the app before its restart. The next link counts again.
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(appParam.setRevokeItalLink(false));
  }, [dispatch]);
  return null;
};

import { useEffect } from 'react';
import { AppState } from 'react-native';
import { dynamicLinkRules } from '@/components/links/linkRules';
import { followLink } from '@/components/links/useNavigatePilvo';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { createInbox, useInbox } from '@/navigation/listeners/inbox';
import { getInitialLink, onLink } from '@/platform/dynamicLinks';
import { actions as appParam } from '@/store/appParam/slice';
import { actions as appTmpParam } from '@/store/appTmpParam/slice';
import { useAppDispatch } from '@/store/hooks';

const links = createInbox(getInitialLink, onLink);

export function useDynamicLinkListener(ready: boolean) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();

  useInbox(links, ready, ({ url }) => {
    dispatch(appTmpParam.setHideQuickGuide(true));
    followLink(dynamicLinkRules, url, navigation, 'link');
  });

  // The restart for another language is over once the user leaves the app.
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') return;
      dispatch(appParam.setRevokeItalLink(false));
      subscription.remove();
    });
    return () => subscription.remove();
  }, [dispatch]);
}

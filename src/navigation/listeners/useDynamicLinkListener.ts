/*
 * Feeds dynamic links, the launching one and later ones, through an inbox that holds them until
 * the screens are ready.
 */
import { followLink } from '@/components/links/followLink';
import { dynamicLinkRules } from '@/components/links/linkRules';
import { createInbox, useInbox } from '@/navigation/listeners/inbox';
import { getInitialLink, onLink } from '@/platform/dynamicLinks';
import { actions as appTmpParam } from '@/store/appTmpParam/slice';
import { useAppDispatch } from '@/store/hooks';

/**
 * Created with the module, so it already listens before a component mounts.
 */
const links = createInbox(getInitialLink, onLink);

export function useDynamicLinkListener(ready: boolean) {
  const dispatch = useAppDispatch();

  useInbox(links, ready, ({ url }, navigation) => {
    // Set before the link is followed, whatever comes of it.
    dispatch(appTmpParam.setHideQuickGuide(true));
    followLink(dynamicLinkRules, url, navigation, 'link');
  });
}

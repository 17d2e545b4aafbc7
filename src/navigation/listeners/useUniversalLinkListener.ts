import { followLink } from '@/components/links/followLink';
import { webPathRules } from '@/components/links/linkRules';
import { createInbox, useInbox } from '@/navigation/listeners/inbox';
import { getLaunchingAddress, onAddress } from '@/platform/addresses';
import { actions } from '@/store/appTmpParam/slice';
import { useAppDispatch } from '@/store/hooks';
import { pilvoWebPath } from '@/utils/urls';

/** The site's front page is the app itself: there is nothing to open. */
const pageOf = (address: string | null) => {
  const path = pilvoWebPath(address ?? '');
  return path && !/^\/?([?#]|$)/.test(path) ? path : undefined;
};

const pages = createInbox<string>(
  async () => pageOf(await getLaunchingAddress()),
  (deliver) =>
    onAddress((address) => {
      const page = pageOf(address);
      if (page) deliver(page);
    }),
);

/** Addresses of the product's web site that are opened on the phone. */
export function useUniversalLinkListener(ready: boolean) {
  const dispatch = useAppDispatch();
  useInbox(pages, ready, async (page, navigation) => {
    if (await followLink(webPathRules, page, navigation, 'link')) dispatch(actions.setHideQuickGuide(true));
  });
}

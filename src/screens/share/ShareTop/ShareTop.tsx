import { useEffect, useRef, useState } from 'react';
import type { TabFrameHandle } from '@/components/lists/TabFrame';
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { useTabWake } from '@/components/navigation/useTabWake';
import { Page } from '@/components/page/Page';
import { isIOS } from '@/platform/device';
import type { ShareTab } from '@/screens/share/parts/useSearchedList';
import { FriendTabs, tabNames } from '@/screens/share/ShareTop/FriendTabs';
import { SearchBox } from '@/screens/share/ShareTop/SearchBox';
import { ShareTopHeader } from '@/screens/share/ShareTop/ShareTopHeader';
import { useAppSelector } from '@/store/hooks';
import { createStyle, useTheme } from '@/theme/theme';

export const ShareTop = () => {
  const styles = useStyles();
  const enabled = useTabWake(DRAW_UNSEEN_AFTER).isAwake;
  const { initialTabName, tabRef } = useTabChoice();
  return (
    <Page
      header={
        <>
          <ShareTopHeader />
          <SearchBox />
        </>
      }
      style={styles.lists}
    >
      {initialTabName && <FriendTabs ref={tabRef} initialTab={initialTabName} enabled={enabled} />}
    </Page>
  );
};

const DRAW_UNSEEN_AFTER = isIOS ? 15_000 : 0;

/** The first tab is chosen once, when it is known whether the user follows anybody. The route may ask for another. */
function useTabChoice() {
  const { params } = useAppRoute<'app/share/main'>();
  const requested = tabNames.find((name) => name === params?.tab);
  const tabRef = useRef<TabFrameHandle<ShareTab>>(null);
  const fitting = useAppSelector(({ share: { followings } }): ShareTab | undefined => {
    if (followings.doneFirstFetch) return followings.recordIds.length > 0 ? 'following' : 'find';
  });
  const [initialTabName, setInitialTabName] = useState(fitting && (requested ?? fitting));
  if (fitting && !initialTabName) setInitialTabName(fitting);

  // By `params`, not by the name: the same tab may be asked for again after the user has moved on.
  useEffect(() => {
    if (requested) tabRef.current?.showTab(requested);
  }, [params, requested]);

  return { initialTabName, tabRef };
}

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({ lists: { backgroundColor: color.GREY_100 } });
};

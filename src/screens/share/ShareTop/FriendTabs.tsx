import type { Ref } from 'react';
import { View } from 'react-native';
import { TabFrame, type TabFrameHandle } from '@/components/lists/TabFrame';
import { logEvent } from '@/platform/analytics';
import { UnfollowingTab } from '@/screens/share/Find/UnfollowingTab';
import { Follower } from '@/screens/share/Follower/Follower';
import { Following } from '@/screens/share/Following/Following';
import { useSearchedList, type ShareTab } from '@/screens/share/parts/useSearchedList';
import { MypilvoTabBar } from '@/screens/share/ShareTop/MypilvoTabBar';
import { createStyle } from '@/theme/theme';

export const tabNames: ShareTab[] = ['following', 'find', 'follower'];

type Props = {
  ref: Ref<TabFrameHandle<ShareTab>>;
  initialTab: ShareTab;
  /** While false the lists load, but are not drawn. */
  enabled: boolean;
};

export const FriendTabs = ({ ref, initialTab, enabled }: Props) => {
  // The lists load here: the tab view mounts a page only when it is first shown, and it would open empty.
  const pages = {
    following: <Following {...useSearchedList('following')} />,
    find: <UnfollowingTab {...useSearchedList('find')} />,
    follower: <Follower {...useSearchedList('follower')} />,
  };
  return (
    <TabFrame
      ref={ref}
      initialTab={initialTab}
      tabs={tabNames.map((name) => ({
        name,
        content: (
          <View testID={`friends ${name}`} style={styles.page}>
            {enabled && pages[name]}
          </View>
        ),
      }))}
      renderBar={(bar) => <MypilvoTabBar {...bar} />}
      onTabChange={(tab) => logEvent('tab_change', { tab, screen: 'share' })}
    />
  );
};

const styles = createStyle({ page: { flex: 1 } });

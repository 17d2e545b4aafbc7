/*
 * Holds the three lists of people in one tab view. The data of all three is requested on every
 * render, whichever tab is open, while the parent decides when they are drawn and can change the
 * tab through the `ref`.
 */
import type { Ref } from 'react';
import { View } from 'react-native';
import { LineTabBar } from '@/components/lists/LineTabBar';
import { TabFrame, type TabBarProps, type TabFrameHandle } from '@/components/lists/TabFrame';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { UnfollowingTab } from '@/screens/share/Find/UnfollowingTab';
import { Follower } from '@/screens/share/Follower/Follower';
import { Following } from '@/screens/share/Following/Following';
import { OPENING } from '@/screens/share/parts/useOpenUser';
import { useSearchedList, type ShareTab } from '@/screens/share/parts/useSearchedList';
import { voidRequests } from '@/store/requests';
import { createStyle } from '@/theme/theme';

/**
 * Gives the order of the tabs, and is also what the parent checks a requested tab against. Each
 * name needs its page below and a text under `general.term`.
 */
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
  // Each page's outer view is there even while `enabled` is false; only its content is held back.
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
      onTabChange={(tab) => {
        // Drops an opening still under way, so that a user pressed on the old tab does not open
        // over the new one.
        voidRequests(OPENING);
        logEvent('tab_change', { tab, screen: 'share' });
      }}
    />
  );
};

/**
 * Builds each label from the tab's name: `find` takes the text `general.term.find`.
 */
const MypilvoTabBar = (bar: TabBarProps<ShareTab>) => (
  <LineTabBar {...bar} height={40} lineHeight={2} labelOf={(name) => Translator.t(`general.term.${name}`)} />
);

const styles = createStyle({ page: { flex: 1 } });

/*
 * Joins the folding profile header, the tab bar and four lists in one frame, with the bulk actions
 * as the page's overlay and two modals beside the frame. `useRouteRequests` gives the first tab
 * and can ask for another later, while `useInjection` supplies the tabs' switches, the reload
 * counters and the modals' props. A tap on the header's strip scrolls the list of the tab last
 * shown, through that list's own ref.
 */
import { useRef } from 'react';
import type { PagedListHandle } from '@/components/lists/PagedList';
import { TabFrame, type TabFrameHandle } from '@/components/lists/TabFrame';
import { Page } from '@/components/page/Page';
import { StatusBarGround } from '@/screens/mypilvo/parts/HeaderGround';
import { MypilvoFanButtonModal } from '@/screens/mypilvo/MypilvoMain/MypilvoFanButtonModal';
import { MypilvoTabBar } from '@/screens/mypilvo/parts/MypilvoTabBar';
import { OwnSpotsTab } from '@/screens/mypilvo/MypilvoMain/OwnSpotsTab';
import { PlaylistTab } from '@/screens/mypilvo/MypilvoMain/PlaylistTab';
import { MIN_HEADER_HEIGHT, SampleHeader } from '@/screens/mypilvo/MypilvoMain/SampleHeader';
import { useInjection } from '@/screens/mypilvo/MypilvoMain/useInjection';
import { useRouteRequests } from '@/screens/mypilvo/MypilvoMain/useRouteRequests';
import { FolderModal } from '@/screens/mypilvo/parts/FolderModal';
import type { TabName } from '@/screens/mypilvo/parts/tabs';
import { PlanTab } from '@/screens/mypilvo/PlanTab/PlanTab';
import { BulkActions } from '@/screens/mypilvo/selection/BulkActions';

/** The profile above the four tabs. */
export const Default = () => {
  const frame = useRef<TabFrameHandle<TabName>>(null);
  // The callback reads the ref when it is called, not when it is made. Before the frame has
  // mounted, `current` is null and the request does nothing.
  const { initialTab, isCopying } = useRouteRequests((name) => frame.current?.showTab(name));
  const { switches, spotsTab, playlistChanges, folderModal, fanModal, logTabChange } = useInjection();

  const pilvoRef = useRef<PagedListHandle>(null);
  const visitedRef = useRef<PagedListHandle>(null);
  const planRef = useRef<PagedListHandle>(null);
  const playlistRef = useRef<PagedListHandle>(null);
  // A ref, not state, since nothing drawn here depends on it: writing to it causes no render.
  const shownTab = useRef(initialTab);
  // The shown tab's name is the key, so a new tab needs its list here too. With 'plan' shown,
  // `planRef` alone scrolls; a list that has not mounted is skipped.
  function scrollToTop() {
    const lists = { pilvo: pilvoRef, visited: visitedRef, plan: planRef, playlist: playlistRef };
    lists[shownTab.current].current?.scrollToTop({ animated: true });
  }

  return (
    <Page safe="none" header={<StatusBarGround />} overlay={<BulkActions />}>
      <TabFrame<TabName>
        ref={frame}
        initialTab={initialTab}
        header={<SampleHeader onPressStrip={scrollToTop} />}
        minHeaderHeight={MIN_HEADER_HEIGHT}
        renderBar={(bar) => <MypilvoTabBar {...bar} />}
        tabs={[
          { name: 'pilvo', content: <OwnSpotsTab tab="pilvo" {...switches} refObj={pilvoRef} {...spotsTab} /> },
          {
            name: 'visited',
            content: <OwnSpotsTab tab="visited" {...switches} refObj={visitedRef} {...spotsTab} />,
          },
          { name: 'plan', content: <PlanTab {...switches} refObj={planRef} isAdding={isCopying} /> },
          {
            name: 'playlist',
            content: <PlaylistTab {...switches} refObj={playlistRef} reloadOn={playlistChanges} />,
          },
        ]}
        onTabChange={(name) => {
          // `scrollToTop` relies on the record made here: without it, the strip would go on
          // scrolling the first tab's list.
          logTabChange(name);
          shownTab.current = name;
        }}
      />
      <FolderModal {...folderModal} />
      <MypilvoFanButtonModal {...fanModal} />
    </Page>
  );
};

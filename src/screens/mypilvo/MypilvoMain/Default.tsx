import { useRef, useState } from 'react';
import type { PagedListHandle } from '@/components/lists/PagedList';
import { TabFrame, type TabFrameHandle } from '@/components/lists/TabFrame';
import { Page } from '@/components/page/Page';
import { StatusBarGround } from '@/screens/mypilvo/MypilvoMain/HeaderGround';
import { MypilvoFanButtonModal } from '@/screens/mypilvo/MypilvoMain/MypilvoFanButtonModal';
import { MypilvoTabBar } from '@/screens/mypilvo/MypilvoMain/MypilvoTabBar';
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
  const initialTab = useRouteRequests((name) => frame.current?.showTab(name));
  const { switches, spotsTab, playlistChanges, folderModal, fanModal, logTabChange } = useInjection();

  // Only the tab in view is given the handle.
  const shownList = useRef<PagedListHandle>(null);
  const [shownTab, setShownTab] = useState(initialTab);

  return (
    <Page safe="none" header={<StatusBarGround />} overlay={<BulkActions />}>
      <TabFrame<TabName>
        ref={frame}
        initialTab={initialTab}
        header={<SampleHeader onPressStrip={() => shownList.current?.scrollToTop()} />}
        minHeaderHeight={MIN_HEADER_HEIGHT}
        renderBar={(bar) => <MypilvoTabBar {...bar} />}
        tabs={[
          {
            name: 'pilvo',
            content: (
              <OwnSpotsTab
                tab="pilvo"
                {...switches}
                refObj={shownTab === 'pilvo' ? shownList : undefined}
                {...spotsTab}
              />
            ),
          },
          {
            name: 'visited',
            content: (
              <OwnSpotsTab
                tab="visited"
                {...switches}
                refObj={shownTab === 'visited' ? shownList : undefined}
                {...spotsTab}
              />
            ),
          },
          { name: 'plan', content: <PlanTab {...switches} refObj={shownTab === 'plan' ? shownList : undefined} /> },
          {
            name: 'playlist',
            content: (
              <PlaylistTab
                {...switches}
                refObj={shownTab === 'playlist' ? shownList : undefined}
                reloadOn={playlistChanges}
              />
            ),
          },
        ]}
        onTabChange={(name) => {
          logTabChange(name);
          setShownTab(name);
        }}
      />
      <FolderModal {...folderModal} />
      <MypilvoFanButtonModal {...fanModal} />
    </Page>
  );
};

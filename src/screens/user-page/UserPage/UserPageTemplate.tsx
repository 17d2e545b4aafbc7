import { useEffect } from 'react';
import { TabFrame } from '@/components/lists/TabFrame';
import { Page } from '@/components/page/Page';
import { useSelectionMode } from '@/screens/mypilvo/shared/useSelectionMode';
import { ButtonGroup } from '@/screens/user-page/Lists/ButtonGroup';
import { SpotsTab } from '@/screens/user-page/Lists/SpotsTab';
import { UserPageSubmitButton } from '@/screens/user-page/Lists/UserPageSubmitButton';
import { canMessage } from '@/screens/user-page/parts/canMessage';
import { UserInfoCard } from '@/screens/user-page/parts/UserInfoCard';
import { UserPageHeader } from '@/screens/user-page/parts/UserPageHeader';
import { UserPageTabBar } from '@/screens/user-page/shared/UserPageTabBar';
import { useAppDispatch } from '@/store/hooks';
import { endSelection } from '@/store/savedSpots/thunks';
import { selection } from '@/store/ui/userPage/selectors';
import type { TabName } from '@/store/ui/userPage/slice';
import type { UserRecord } from '@/store/user/records';

const TABS = ['pilvo', 'visited'] as const;

type Props = { user: UserRecord; initialTab: TabName; onTabChange: (tab: TabName) => void };

export const UserPageTemplate = ({ user, initialTab, onTabChange }: Props) => {
  const isEditting = useSelectionFor(user);
  return (
    <Page
      header={<UserPageHeader user={user} isEditting={isEditting} />}
      footer={isEditting && <UserPageSubmitButton user={user} />}
    >
      <TabFrame
        header={<UserInfoCard user={user} isEditting={isEditting} />}
        tabs={TABS.map((name) => ({ name, content: <SpotsTab tab={name} user={user} isEditting={isEditting} /> }))}
        initialTab={initialTab}
        renderBar={(bar) => (
          <>
            <UserPageTabBar {...bar} />
            <ButtonGroup tab={TABS[bar.tabIndex]!} user={user} isEditting={isEditting} />
          </>
        )}
        onTabChange={onTabChange}
      />
    </Page>
  );
};

/** Whether spots are being chosen. That ends when a refresh shows that they can't be sent any more. */
function useSelectionFor(user: UserRecord) {
  const dispatch = useAppDispatch();
  const isEditting = useSelectionMode(selection);
  const isInVain = isEditting && !canMessage(user);
  useEffect(() => {
    if (isInVain) dispatch(endSelection(selection));
  }, [dispatch, isInVain]);
  return isEditting;
}

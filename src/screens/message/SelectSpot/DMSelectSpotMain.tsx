import { useLayoutEffect } from 'react';
import { RightCloseHeader } from '@/components/headers/RightCloseHeader';
import { TabFrame } from '@/components/lists/TabFrame';
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { DMSelectSpotPane } from '@/screens/message/SelectSpot/DMSelectSpotPane';
import { DMSelectSpotSubmitButton } from '@/screens/message/SelectSpot/DMSelectSpotSubmitButton';
import { UserPageTabBar } from '@/screens/user-page/shared/UserPageTabBar';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { basic } from '@/store/ui/dmUserPage/slice';
import { choosePartner } from '@/store/ui/dmUserPage/thunks';

const TABS = ['pilvo', 'visited'] as const;

/** Picks spots from the user's and the partner's saved lists, and sends them into their room. */
export const DMSelectSpotMain = () => {
  const { showsLists } = useInjection();
  return (
    <Page
      header={<RightCloseHeader title={Translator.t('share.dm.selectSpotsToSend')} />}
      overlay={<DMSelectSpotSubmitButton />}
    >
      <TabFrame
        tabs={TABS.map((name) => ({ name, content: showsLists && <DMSelectSpotPane tab={name} /> }))}
        renderBar={(bar) => <UserPageTabBar {...bar} />}
        onTabChange={(tab) => logEvent('tab_change', { tab, screen: 'direct-message/spot-select' })}
      />
    </Page>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const { userId } = useAppRoute<'direct-message/select-spot/main'>().params;
  const isChosen = useAppSelector(({ ui }) => ui.dmUserPage.partnerId === userId);
  const isBlocking = useAppSelector(({ entities }) => entities.users[userId]?.isBlocking);

  useLayoutEffect(() => {
    dispatch(choosePartner(userId));
    return () => void dispatch(basic.actions.unCheckItems());
  }, [dispatch, userId]);

  return { showsLists: isChosen && !isBlocking };
};

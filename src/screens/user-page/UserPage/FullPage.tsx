import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useId, useState } from 'react';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { Spinner } from '@/components/Spinner';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { useFetchUser } from '@/screens/user-page/UserPage/useFetchUser';
import { UserPageTemplate } from '@/screens/user-page/UserPage/UserPageTemplate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { actions as share } from '@/store/share/slice';
import { selectHolder } from '@/store/ui/userPage/selectors';
import type { TabName } from '@/store/ui/userPage/slice';
import { releaseLists, takeLists } from '@/store/ui/userPage/thunks';
import type { UserRecord } from '@/store/user/records';
import { createStyle } from '@/theme/theme';

type Props = { user: UserRecord; initialTab?: TabName; searchParams?: string };

/** The page of a user who shares their lists. */
export const FullPage = (props: Props) => {
  const { initStatus, currentTabName, onTabChange } = useUserPageInjection(props);
  if (initStatus === 'success') {
    return <UserPageTemplate user={props.user} initialTab={currentTabName} onTabChange={onTabChange} />;
  }
  return (
    <Page style={styles.centred}>
      <Spinner />
    </Page>
  );
};

function useUserPageInjection({ user: { id: userId }, initialTab = 'pilvo', searchParams }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [currentTabName, setCurrentTabName] = useState(initialTab);
  const holdsLists = useOwnLists(userId, searchParams);
  const { isFetched, error } = useFetchUser(userId);

  useEffect(() => {
    dispatch(share.clearUpdated(userId));
  }, [dispatch, userId]);

  const tell = useEffectEvent((message: string) =>
    alert('読み込み中にエラーが発生しました', message, [{ text: 'OK', onPress: () => navigation.goBack() }]),
  );
  useEffect(() => {
    if (error) tell(error);
  }, [error]);

  return {
    initStatus: isFetched && holdsLists ? 'success' : 'loading',
    currentTabName,
    onTabChange(tab: TabName) {
      logEvent('tab_change', { tab, screen: 'user-page' });
      setCurrentTabName(tab);
    },
  };
}

/** Whether the lists in the store are this page's. It takes them whenever it comes into view without them. */
function useOwnLists(userId: number, searchParams?: string) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const pageId = useId();
  const isFocused = useIsFocused();
  const holdsLists = useAppSelector((state) => selectHolder(state)?.pageId === pageId);

  const take = useEffectEvent(() => holdsLists || dispatch(takeLists({ pageId, userId }, searchParams)));
  useEffect(() => {
    if (isFocused) take();
  }, [isFocused, holdsLists]);
  // The tab may come back with the page's filter on top, which would edit and save the other page's conditions.
  useEffect(() => navigation.getParent()?.addListener('focus', () => take()), [navigation]);
  useEffect(() => () => dispatch(releaseLists(pageId)), [dispatch, pageId]);

  return holdsLists;
}

const styles = createStyle({ centred: { alignItems: 'center', justifyContent: 'center' } });

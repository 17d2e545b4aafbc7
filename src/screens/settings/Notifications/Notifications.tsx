/*
 * Shows the notices in two tabs, those for everyone and the personal ones, and opens a pressed one
 * on the detail screen. Both lists are requested on mount and land in the store, from which each
 * `ListView` reads its own. The route's `personal` param picks only the tab that is shown first;
 * later changes are the tab frame's business and are merely logged here.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabFrame, TabScrollView } from '@/components/lists/TabFrame';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { logEvent } from '@/platform/analytics';
import { NoticeCard } from '@/screens/settings/Notifications/NoticeCard';
import { NotificationTabBar } from '@/screens/settings/Notifications/NotificationTabBar';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { NoticeAction } from '@/store/notices/NoticeAction';
import { Color } from '@/theme/colors';

export const Notifications = () => {
  const dispatch = useAppDispatch();
  const { params } = useAppRoute<'app/settings/notifications'>();

  // Both lists are fetched whichever tab comes first, since the bar shows both unread counts at
  // once.
  useEffect(() => {
    const notices = new NoticeAction(dispatch);
    notices.fetchEveryoneNotices();
    notices.fetchPersonalNotices();
  }, [dispatch]);

  return (
    <Page>
      <View style={styles.ground}>
        <TabFrame
          tabs={[
            { name: 'all', content: <ListView list="allUserNotices" /> },
            { name: 'personal', content: <ListView list="personalNotices" /> },
          ]}
          initialTab={params?.personal ? 'personal' : 'all'}
          renderBar={(bar) => <NotificationTabBar {...bar} />}
          onTabChange={(tab) => logEvent('tab_change', { tab, screen: 'notification' })}
        />
      </View>
    </Page>
  );
};

/** Only the first page is ever loaded, so the list stays short. */
const ListView = ({ list }: { list: 'allUserNotices' | 'personalNotices' }) => {
  const navigation = useAppNavigation();
  // The prop is itself the key of the list in the notices state, so the two names in its type must
  // match the fields there.
  const notices = useAppSelector((state) => state.notices[list]);
  return (
    <TabScrollView>
      {notices.map((notice) => (
        <NoticeCard
          key={notice.id}
          item={notice}
          onPress={() => navigation.navigate('app/settings/notifications/detail', { notice })}
        />
      ))}
    </TabScrollView>
  );
};

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: Color.GREY_100 } });

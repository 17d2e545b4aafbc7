import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { logEvent } from '@/platform/analytics';
import { formatDate } from '@/screens/message/DirectMessageList/formatDate';
import { PartnerRow } from '@/screens/message/parts/PartnerRow';
import { useOpenRoom } from '@/screens/message/shared/useOpenRoom';
import type { DmRoomInfo } from '@/store/dmRoomInfos/records';
import { fetchOne } from '@/store/dmRoomInfos/thunks';
import { useUnreadCount } from '@/store/dmRoomInfos/useUnreadCount';
import { useAppDispatch } from '@/store/hooks';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { useToday } from '@/utils/useToday';

export const DirectMessageCard = ({ info }: { info: DmRoomInfo }) => {
  const { unreadCount, onPress } = useInjection(info);
  const today = useToday();
  const right = (
    <View style={styles.right}>
      <Text color="GREY_700" style={styles.time}>
        {formatDate(info.latestMessageAt, today)}
      </Text>
      {unreadCount > 0 && (
        <View testID="unread" style={styles.pill}>
          <Text framed color="GREY_50" style={styles.count}>
            {unreadCount > 99 ? '99+' : unreadCount}
          </Text>
        </View>
      )}
    </View>
  );
  return <PartnerRow showsMessage info={info} right={right} onPress={onPress} />;
};

const useInjection = ({ userId, userAuthId }: DmRoomInfo) => {
  const dispatch = useAppDispatch();
  const openRoom = useOpenRoom();
  const unreadCount = useUnreadCount(userId, userAuthId);

  // A count that rises tells of a message that the row doesn't show yet.
  const shownCount = useRef(unreadCount);
  useEffect(() => {
    if (unreadCount > shownCount.current) dispatch(fetchOne(userId));
    shownCount.current = unreadCount;
  }, [dispatch, userId, unreadCount]);

  return {
    unreadCount,
    onPress() {
      logEvent('click_card', { user_id: userId });
      openRoom({ userId, userAuthId });
    },
  };
};

const styles = createStyle({
  right: { alignSelf: 'stretch', alignItems: 'flex-end', gap: 6, minWidth: 71, paddingTop: 10 },
  time: { fontSize: 12, lineHeight: 16 },
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 24,
    height: 24,
    paddingHorizontal: 7,
    borderRadius: 12,
    backgroundColor: Color.CORAL_400,
  },
  count: { fontSize: 13, fontWeight: 'bold' },
});

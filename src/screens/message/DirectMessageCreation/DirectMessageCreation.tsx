import { View } from 'react-native';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { DirectMessageIcon } from '@/components/icons';
import { PagedList } from '@/components/lists/PagedList';
import { usePaging } from '@/components/lists/usePaging';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { partnerKey, PartnerRow } from '@/screens/message/parts/PartnerRow';
import { useOpenRoom } from '@/screens/message/shared/useOpenRoom';
import type { DmRoomInfo } from '@/store/dmRoomInfos/records';
import { fetchNewRooms } from '@/store/dmRoomInfos/thunks';
import { useRoomInfos } from '@/store/dmRoomInfos/useRoomInfos';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

/** Those with whom a conversation can be begun. */
export const DirectMessageCreation = () => {
  const dispatch = useAppDispatch();
  const list = useAppSelector(({ dmRoomInfos }) => dmRoomInfos.newRooms);
  const paging = usePaging({ list, load: (page) => dispatch(fetchNewRooms(page)) });
  return (
    <Page
      header={<BasicHeader iconType="close" title={Translator.t('share.dm.createNewMessage')} />}
      style={styles.body}
    >
      <PagedList
        paging={paging}
        items={useRoomInfos(list.recordIds)}
        keyOf={partnerKey}
        renderItem={(info) => <DirectMessageCreationCard info={info} />}
        gap={8}
        inset={16}
        header={
          <View style={styles.band}>
            <Text color="GREY_700" textAlign="center" style={styles.note}>
              {Translator.t('share.dm.youCanInitiateMessages')}
            </Text>
          </View>
        }
        footer={<View style={styles.end} />}
        showsVerticalScrollIndicator={false}
      />
    </Page>
  );
};

const DirectMessageCreationCard = ({ info }: { info: DmRoomInfo }) => {
  const openRoom = useOpenRoom();
  const onPress = () => {
    logEvent('click_card', { user_id: info.userId });
    openRoom(info);
  };
  const right = (
    <View style={styles.circle}>
      <DirectMessageIcon style={styles.icon} />
    </View>
  );
  return <PartnerRow info={info} right={right} style={styles.card} onPress={onPress} />;
};

const styles = createStyle({
  body: { backgroundColor: Color.GREY_100 },
  band: { justifyContent: 'center', minHeight: 50, paddingHorizontal: 16 },
  note: { fontSize: 12 },
  end: { height: 16 },
  card: { borderRadius: 12, backgroundColor: Color.GREY_50 },
  circle: { padding: 8, borderRadius: 16, backgroundColor: Color.CORAL_400 },
  icon: { width: 16, color: Color.GREY_50 },
});

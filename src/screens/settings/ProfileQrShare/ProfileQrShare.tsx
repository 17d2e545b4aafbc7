import { StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { BorderButton } from '@/components/buttons/BorderButton';
import { Touchable } from '@/components/buttons/Touchable';
import { BanCircleIcon, CloseIcon, DuplicateIcon, LinkIcon, LockIcon, ShareAppIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useClickLog } from '@/components/navigation/useClickLog';
import { Page } from '@/components/page/Page';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { copyText } from '@/platform/clipboard';
import { shareLinks } from '@/platform/share';
import { ProfileAvatar } from '@/screens/settings/parts/ProfileAvatar';
import { useAppSelector } from '@/store/hooks';
import { ShareType } from '@/store/user/records';
import { Color } from '@/theme/colors';
import { AlertHelper } from '@/utils/AlertHelper';
import { PILVO_WEB } from '@/utils/urls';

export const ProfileQrShare = () => {
  const { user, address, onPressCopyId, onPressCopyUrl, onPressShare } = useInjection();
  return (
    <Page scroll ground="GREY_100" safe="both" header={<CloseBar />} style={styles.page}>
      <View style={styles.panel}>
        <ProfileAvatar size={64} uri={user.image_uri} fallback="" />
        {!!user.display_name && (
          <Text type="Sys/Headline1" color="GREY_900" textAlign="center" numberOfLines={2}>
            {user.display_name}
          </Text>
        )}
        <Touchable hitSlop={10} style={styles.row} onPress={onPressCopyId}>
          <Text type="Sys/Body3" color="GREY_700">
            PILVO ID：{user.external_id}
          </Text>
          <DuplicateIcon style={styles.icon} />
        </Touchable>
        {user.share_type !== ShareType.everyone && <Restriction toFriends={user.share_type === ShareType.onlyFriend} />}
        {user.share_type !== ShareType.private && (
          <>
            <View accessible role="img" aria-label={Translator.t('a11y.qrCode')} style={styles.code}>
              <QRCode value={address} size={200} />
            </View>
            <Text selectable type="Sys/Caption" color="GREY_700" textAlign="center">
              {address}
            </Text>
            <RowColumn style={styles.buttons}>
              <BorderButton
                type="info"
                text={Translator.t('general.btn.copy')}
                icon={<LinkIcon style={styles.icon} />}
                containerStyle={styles.button}
                onClick={onPressCopyUrl}
              />
              <BorderButton
                type="info"
                text={Translator.t('general.term.share')}
                icon={<ShareAppIcon style={styles.icon} />}
                containerStyle={styles.button}
                onClick={onPressShare}
              />
            </RowColumn>
          </>
        )}
      </View>
    </Page>
  );
};

/** All of it closes the page. */
const CloseBar = () => {
  const navigation = useAppNavigation();
  return (
    <Touchable label={Translator.t('general.btn.close')} style={styles.bar} onPress={() => navigation.goBack()}>
      <CloseIcon style={{ color: Color.GREY_700 }} />
      <Text type="Sys/Headline2(1st)" color="GREY_900" textAlign="center" style={styles.title}>
        {Translator.t('profile.qr-share.title')}
      </Text>
    </Touchable>
  );
};

const Restriction = ({ toFriends }: { toFriends: boolean }) => {
  const Icon = toFriends ? LockIcon : BanCircleIcon;
  return (
    <>
      <View style={[styles.row, styles.chip]}>
        <Icon style={styles.icon} />
        <Text type="Sys/Caption-Emphasis" color="GREY_800">
          {Translator.t(toFriends ? 'profile.setting.connectedWithFriends' : 'profile.setting.private')}
        </Text>
      </View>
      <Text type="Sys/Caption" color="GREY_700" textAlign="center">
        {Translator.t(toFriends ? 'profile.qr-share.friendOnly' : 'profile.qr-share.private')}
      </Text>
    </>
  );
};

async function copy(text: string, told: MessageKey) {
  const isCopied = await copyText(text);
  AlertHelper.show(isCopied ? 'info' : 'error', Translator.t(isCopied ? told : 'alert.accurredError'));
}

const useInjection = () => {
  const logClick = useClickLog();
  const user = useAppSelector((state) => state.user.user);
  const address = `${PILVO_WEB}/users/${encodeURIComponent(user.web_id ?? '')}`;
  return {
    user,
    address,
    onPressCopyId() {
      logEvent('copy_user_id', { screen: 'profile/qr-share', name: 'copy_user_id' });
      copy(user.external_id, 'mypilvo.common.copiedPilvoID');
    },
    onPressCopyUrl() {
      logClick('copy_url');
      copy(address, 'share.invitation.copiedUrl');
    },
    onPressShare() {
      logClick('share_url');
      shareLinks(address);
    },
  };
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', height: 44, paddingLeft: 16, paddingRight: 36 },
  title: { flex: 1 },
  page: { padding: 16 },
  panel: { alignItems: 'center', gap: 12, padding: 24, borderRadius: 16, backgroundColor: Color.GREY_50 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  chip: { height: 28, paddingHorizontal: 12, borderRadius: 14, backgroundColor: Color.GREY_100 },
  icon: { width: 16, color: Color.GREY_700 },
  code: { marginVertical: 12 },
  buttons: { alignSelf: 'stretch', gap: 12, marginTop: 4 },
  button: { flex: 1, gap: 6, paddingHorizontal: 4 },
});

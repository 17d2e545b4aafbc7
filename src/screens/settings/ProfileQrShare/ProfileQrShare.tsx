/*
 * Shows the user's own profile as something to pass on: picture, name, ID and a QR link.
 * Everything is read from the user in the store, and the page changes nothing there. The share
 * type decides what appears below the ID, a note on who can see the profile, the link, or both.
 * Copying the ID is handled in useInjection, while copying and sharing the link are left to
 * QrLink, which gets callbacks for logging.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { BanCircleIcon, CloseIcon, DuplicateIcon, LockIcon } from '@/components/icons';
import { QrLink } from '@/components/links/QrLink';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useClickLog } from '@/components/navigation/useClickLog';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { copyAndTell } from '@/platform/copyAndTell';
import { ProfileAvatar } from '@/screens/settings/parts/ProfileAvatar';
import { useAppSelector } from '@/store/hooks';
import { ShareType } from '@/store/user/records';
import { Color } from '@/theme/colors';
import { PILVO_WEB } from '@/utils/urls';

/**
 * The two tests on share_type overlap on purpose. For everyone there is only the link, for
 * onlyFriend the note and the link, and for private only the note, so a private profile offers no
 * link to share.
 */
export const ProfileQrShare = () => {
  const { user, address, onPressCopyId } = useInjection();
  const logClick = useClickLog();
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
          <View style={styles.link}>
            <QrLink url={address} logCopy={() => logClick('copy_url')} logShare={() => logClick('share_url')} />
          </View>
        )}
      </View>
    </Page>
  );
};

/** All of it closes the page. */
const CloseBar = () => {
  // The touchable wraps the icon and the title, so the label names the action for a screen reader
  // instead of the title.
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

/**
 * Rendered only when the share type is not everyone, so toFriends being false stands for private.
 * A further share type would also show the private texts until it gets a case of its own.
 */
const Restriction = ({ toFriends }: { toFriends: boolean }) => {
  // The capital letter matters: JSX reads a lowercase tag as a built-in element, not as this
  // variable.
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

const useInjection = () => {
  const user = useAppSelector((state) => state.user.user);
  // Encoding keeps the ID within one part of the path: a/b becomes a%2Fb. Without a web_id the
  // address simply ends in /users/ and the page still renders.
  const address = `${PILVO_WEB}/users/${encodeURIComponent(user.web_id ?? '')}`;
  return {
    user,
    address,
    // Copies external_id, the same value that the row displays. The link is built from web_id, so
    // the two are not interchangeable.
    onPressCopyId() {
      logEvent('copy_user_id', { screen: 'profile/qr-share', name: 'copy_user_id' });
      copyAndTell(user.external_id, Translator.t('mypilvo.common.copiedPilvoID'));
    },
  };
};

/**
 * The bar has 20 more padding on the right than on the left. That makes up for the icon, which
 * takes room on the left only, and keeps the centred title closer to the middle of the screen.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', height: 44, paddingLeft: 16, paddingRight: 36 },
  title: { flex: 1 },
  page: { padding: 16 },
  panel: { alignItems: 'center', gap: 12, padding: 24, borderRadius: 16, backgroundColor: Color.GREY_50 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  chip: { height: 28, paddingHorizontal: 12, borderRadius: 14, backgroundColor: Color.GREY_100 },
  icon: { width: 16, color: Color.GREY_700 },
  link: { alignSelf: 'stretch', marginTop: 12 },
});

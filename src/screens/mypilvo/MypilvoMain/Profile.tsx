/*
 * Shows the user's picture, name, ID and social accounts, with buttons to open the web profile,
 * share the profile and edit it. `useInjection` gathers the data and the handlers, while the
 * picture and the name read the store themselves, so the folded strip can reuse them without
 * props. Wrappers that are no buttons let touches through to whatever lies behind the header.
 */
import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { OpenLinkIcon, PencilIcon, ShareForwardIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useClickLog } from '@/components/navigation/useClickLog';
import { Avatar } from '@/components/pictures/Avatar';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { copyAndTell } from '@/platform/copyAndTell';
import { isIOS } from '@/platform/device';
import { IdRow } from '@/screens/mypilvo/MypilvoMain/IdRow';
import { SocialButton } from '@/screens/playlist/shared/SocialButton';
import { profilesOf, useSocialAccounts } from '@/screens/playlist/shared/useSocialAccounts';
import { useAppSelector } from '@/store/hooks';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { openUrl } from '@/utils/openUrl';
import { resizeImagePath } from '@/utils/resizeImagePath';
import { PILVO_WEB } from '@/utils/urls';

/** The open header's row. */
export const Profile = () => {
  const { userExtId, social, onPressCopy, onOpenWeb, onNavigateProfileShare, onPressEdit } = useInjection();
  return (
    <View pointerEvents="box-none" style={styles.row}>
      <OwnAvatar size={64} />
      <View pointerEvents="box-none" style={styles.column}>
        <View pointerEvents="box-none" style={styles.nameRow}>
          <UserName />
          <SocialButton {...social} />
        </View>
        <IdRow id={userExtId} onPress={onPressCopy} />
        <Touchable role="link" style={styles.web} onPress={onOpenWeb}>
          <Text type="Sys/Caption2-Emphasis" color="GREY_600">
            {Translator.t('profile.setting.btnOpenWeb')}
          </Text>
          <OpenLinkIcon style={styles.webIcon} />
        </Touchable>
      </View>
      <Touchable label={Translator.t('a11y.shareProfile')} style={styles.button} onPress={onNavigateProfileShare}>
        <ShareForwardIcon style={styles.icon} />
      </Touchable>
      <Touchable label={Translator.t('profile.editProfile.editProfile')} style={styles.button} onPress={onPressEdit}>
        <PencilIcon style={styles.icon} />
      </Touchable>
    </View>
  );
};

/**
 * Takes no touches of its own, so inside the folded strip a tap on the picture counts as a tap on
 * the strip.
 */
export const OwnAvatar = ({ size }: { size: number }) => {
  const uri = useAppSelector(({ user }) => user.user.image_uri);
  return (
    <View pointerEvents="none">
      <Avatar source={resizeImagePath(uri, 300)} size={size} />
    </View>
  );
};

export const UserName = () => {
  // An empty name counts as none: `||` puts the fixed default in its place, and the same test
  // paints that default in a lighter grey than a real name.
  const name = useAppSelector(({ user }) => user.user.display_name);
  return (
    <Text type="Sys/Headline2(1st)" color={name ? 'GREY_900' : 'GREY_700'} numberOfLines={1} style={styles.name}>
      {name || 'ピルヴォ'}
    </Text>
  );
};

/**
 * The keys must match those given to `profilesOf` below, as a label belongs to its network by key.
 * The texts are fixed and do not follow the app's language.
 */
const labels = { instagram: 'Instagramを見る', twitter: 'Twitterを見る', tiktok: 'TikTokを見る' };

/**
 * Handlers log first and act afterwards. Those that use `logEvent` add the route's name as
 * `screen` by hand, while `logClick` is given just the click's name.
 */
function useInjection() {
  const navigation = useAppNavigation();
  const { name: screen } = useRoute();
  const logClick = useClickLog();
  const user = useAppSelector((state) => state.user.user);
  const profiles = profilesOf({
    instagram: user.ig_account_name,
    twitter: user.twitter_account_name,
    tiktok: user.tiktok_account_name,
  });

  return {
    userExtId: user.external_id,
    social: useSocialAccounts(profiles, { labels, params: { sheet: { screen } } }),
    // Unlike the row on the page before the profile is edited, this one also passes a translated
    // message to go with the copy.
    onPressCopy() {
      logEvent('copy_id', { screen });
      copyAndTell(user.external_id, Translator.t('mypilvo.common.copiedPilvoID'));
    },
    // The path differs by platform: '/mylist/' on iOS, '/dummy/users/' elsewhere. The ID is
    // encoded so that it stays one path segment; 'a/b' would become 'a%2Fb' instead of adding a
    // level.
    onOpenWeb() {
      logClick('web_profile');
      openUrl(`${PILVO_WEB}${isIOS ? '/mylist/' : '/dummy/users/'}${encodeURIComponent(user.web_id)}`);
    },
    onNavigateProfileShare() {
      logClick('share_profile');
      navigation.navigate('common', { screen: 'profile/qr-share' });
    },
    onPressEdit() {
      logEvent('click_edit', { screen });
      navigation.navigate('common', { screen: 'profile/edit' });
    },
  };
}

/**
 * The name may shrink, so a long one is cut to one line and leaves room for the social button
 * beside it. The link's background has eight hex digits, the last two being its opacity: 2E is 46
 * of 255, about 18 percent.
 */
const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  column: { flex: 1, gap: 3, marginLeft: 4 },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, pointerEvents: 'none' },
  web: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    minHeight: 21,
    paddingHorizontal: 8,
    borderRadius: 11,
    backgroundColor: '#FF7E5E2E',
  },
  webIcon: { width: 12, color: Color.GREY_600 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 28,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: Color.GREY_400,
  },
  icon: { width: 16, color: Color.GREY_700 },
});

/*
 * Draws a still preview of the profile page for a user who has not edited the profile yet, and
 * invites them to begin. The user record in the store supplies the picture and the ID; the tab
 * labels come from the shared `tabs` table but are plain text here, so they switch nothing. Two
 * things can be pressed: the ID row, which copies the ID, and the button, which leads to the
 * nickname step.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { Avatar } from '@/components/pictures/Avatar';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { copyText } from '@/platform/clipboard';
import { HeaderGround, StatusBarGround } from '@/screens/mypilvo/parts/HeaderGround';
import { IdRow } from '@/screens/mypilvo/MypilvoMain/IdRow';
import { TAB_BAR_HEIGHT, tabs } from '@/screens/mypilvo/parts/tabs';
import { useAppSelector } from '@/store/hooks';
import { createStyle } from '@/theme/theme';
import { resizeImagePath } from '@/utils/resizeImagePath';

/** What the page will look like, until the user has filled in the profile. */
export const BeforeEdited = () => {
  const navigation = useAppNavigation();
  // The external ID serves twice, as the heading where a name would stand and in the row beneath
  // it; no display name is read here.
  const { external_id, image_uri } = useAppSelector(({ user }) => user.user);
  // Logs the press, then enters the nested `common` navigator at its nickname screen. Nothing in
  // the store changes here.
  const onPressStart = () => {
    logEvent('click_init_profile');
    navigation.navigate('common', { screen: 'profile/init/nickname' });
  };

  return (
    <Page safe="none" header={<StatusBarGround />}>
      <View style={styles.header}>
        <HeaderGround />
        <Avatar source={resizeImagePath(image_uri, 300)} size={80} />
        <View style={styles.names}>
          <Text role="heading" type="Sys/Headline1" color="GREY_900" numberOfLines={1}>
            {external_id}
          </Text>
          <IdRow id={external_id} onPress={() => copyText(external_id)} />
        </View>
      </View>
      <View style={styles.labels}>
        {Object.values(tabs).map(({ label, color }) => (
          <Text key={label} framed type="Sys/Headline3" color={color} textAlign="center" style={styles.label}>
            {Translator.t(label)}
          </Text>
        ))}
      </View>
      <View style={styles.preview}>
        <Picture decorative source={require('@/assets/images/mypage-dummy.svg')} style={StyleSheet.absoluteFill} />
        <View style={styles.invitation}>
          <Text type="Sys/Headline1" color="GREY_900" textAlign="center">
            {Translator.t('mypilvo.dummy.letsCompleteProfile')}
          </Text>
          <Button type="primary" text={Translator.t('mypilvo.dummy.proceedToProfileSetting')} onClick={onPressStart} />
        </View>
      </View>
    </Page>
  );
};

/**
 * The preview keeps one shape at any width: 390 wide gives 356 high, 780 gives 712. The picture
 * fills that box absolutely, and the invitation follows it in the tree, so it is painted on top.
 */
const styles = createStyle({
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingVertical: 20 },
  names: { flex: 1, gap: 6 },
  labels: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: TAB_BAR_HEIGHT },
  label: { minWidth: 70, paddingHorizontal: 4 },
  preview: { aspectRatio: 390 / 356, alignItems: 'center', justifyContent: 'center' },
  invitation: { width: '60%', gap: 48 },
});

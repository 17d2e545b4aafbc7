import { Linking, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Button } from '@/components/buttons/Button';
import { Dialog } from '@/components/overlays/Dialog';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { APP_INFO_ANDROID, APP_INFO_IOS, ENVIRONMENT } from '@/platform/config';
import { isIOS } from '@/platform/device';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';
import { sleep } from '@/utils/sleep';
import { useOneAtATime } from '@/utils/useOneAtATime';

type Props = {
  visible: boolean;
  /** The app can't be used without the update. */
  force: boolean;
  onClose: () => void;
};

export const UpdateAlertModal = ({ visible, force, onClose }: Props) => {
  const styles = useStyles();
  const onPressUpdate = useOpenStore();
  return (
    <Dialog visible={visible} closeOnBackdrop={false} style={styles.card}>
      <Picture decorative source={require('@/assets/images/new-version.png')} style={styles.picture} />
      <View style={styles.body}>
        <Text type="Sys/Headline1" color="GREY_900" textAlign="center">
          {Translator.t('newVersion.title')}
        </Text>
        <Text type="Sys/Body3" color="GREY_900" textAlign="center" style={styles.text}>
          {Translator.t('newVersion.thankYou')}
        </Text>
        <Button
          type="primary"
          text={Translator.t('newVersion.update')}
          containerStyle={styles.update}
          onClick={onPressUpdate}
        />
        {!force && (
          <Touchable style={styles.later} onPress={onClose}>
            <Text type="Sys/Headline3" color="GREY_700">
              {Translator.t('newVersion.later')}
            </Text>
          </Touchable>
        )}
      </View>
    </Dialog>
  );
};

/** Test builds carry the id of the published app with a segment of their own at the end. */
const androidId = () => {
  const { appId = '' } = APP_INFO_ANDROID;
  return ENVIRONMENT === 'production' ? appId : appId.replace(/\.[^.]*$/, '');
};

const storeLink = isIOS
  ? `itms-apps://apps.apple.com/jp/app/id${APP_INFO_IOS.appStoreId}?mt=8`
  : `https://play.google.com/store/apps/details?${new URLSearchParams({ id: androidId() })}`;

const PRESSES_DROPPED_FOR = 1000;

const useOpenStore = () => {
  const [oneAtATime] = useOneAtATime();
  return () =>
    oneAtATime(() => {
      Linking.openURL(storeLink).catch(() => undefined);
      return sleep(PRESSES_DROPPED_FOR);
    });
};

const useStyles = () => {
  const { spaceSize } = useTheme();
  const window = useAppSize();
  const width = Math.min(window.width * 0.8, 350);
  return createStyle({
    card: { width },
    picture: { width, height: (width * 157) / 311 },
    body: { alignItems: 'center', padding: spaceSize.regular, paddingTop: spaceSize.large },
    text: { marginTop: 16 },
    update: { width: '100%', marginTop: 24 },
    later: { marginTop: 24, marginBottom: spaceSize.small },
  });
};

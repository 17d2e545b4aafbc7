/*
 * Lets the user switch the quick guide on or off and open it right away. The switch writes to
 * appParam, and its position is read back from there, so the screen holds no copy. Opening goes
 * another way: the screen closes itself, waits, and then sets a flag in appTmpParam. It does not
 * draw the guide itself, only a picture of it in the user's language.
 */
import { StackActions } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { RowGroup } from '@/screens/settings/parts/RowGroup';
import { SettingsPage } from '@/screens/settings/parts/SettingsPage';
import { SwitchRow } from '@/screens/settings/parts/SwitchRow';
import { actions as appParam } from '@/store/appParam/slice';
import { actions as appTmpParam } from '@/store/appTmpParam/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { sleep } from '@/utils/sleep';

/**
 * Keyed by the app's locale. A locale that is not listed gets the Japanese picture, so ja has to
 * stay. The paths are written out one by one because React Native's bundler resolves require only
 * for literal strings, not for a path built from the locale.
 */
const PICTURES: Record<string, number> = {
  ja: require('@/assets/images/quick-guide.png'),
  en: require('@/assets/images/quick-guide_en.png'),
  ko: require('@/assets/images/quick-guide_ko.png'),
  'zh-Hans': require('@/assets/images/quick-guide_cn.png'),
  'zh-Hant': require('@/assets/images/quick-guide_tw.png'),
};

/** In ms: the home screen is in front by then. */
const WAY_HOME = 400;

/**
 * The switch and the button are independent: the guide can be opened from here even while the
 * switch is off.
 */
export const QuickGuide = () => {
  const { locale, enabled, onChangeEnabled, onPressOpen } = useInjection();
  return (
    <SettingsPage header={<BasicHeader title={Translator.t('settings.quickGuide.showQuickGuide')} />}>
      <SwitchRow label={Translator.t('settings.quickGuide.showEveryTime')} value={enabled} onChange={onChangeEnabled} />
      <RowGroup>
        <View style={styles.panel}>
          <Text type="Sys/Headline3" color="GREY_900" textAlign="center">
            {Translator.t('settings.quickGuide.oneTapAccess')}
          </Text>
          <Picture decorative source={PICTURES[locale] ?? PICTURES.ja} style={styles.picture} />
        </View>
      </RowGroup>
      <Button
        type="primary"
        text={Translator.t('settings.quickGuide.openQuickGuide')}
        containerStyle={styles.button}
        onClick={onPressOpen}
      />
    </SettingsPage>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  return {
    locale: useAppSelector((state) => state.appParam.locale),
    enabled: useAppSelector((state) => state.appParam.quickGuideEnabled),
    // Receives the new position from the switch. The row moves only once the store has taken the
    // value and enabled has come back through the selector.
    onChangeEnabled(enabled: boolean) {
      logEvent('change_quick_guide', { enabled });
      dispatch(appParam.setQuickGuideEnable(enabled));
    },
    // The order counts. Going back to the top comes first and the flag last; set at once, the flag
    // would take effect while this screen is still being closed. The function runs on after the
    // screen has gone, which works because it then touches only the store and no local state.
    async onPressOpen() {
      navigation.dispatch(StackActions.popToTop());
      await sleep(WAY_HOME);
      dispatch(appTmpParam.setIsQuickGuide(true));
    },
  };
};

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 16, paddingVertical: 24, paddingHorizontal: 16 },
  picture: { width: 265, height: 354 },
  button: { minHeight: 48 },
});

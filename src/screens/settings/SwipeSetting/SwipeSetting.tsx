import { ActivityIndicator, StyleSheet } from 'react-native';
import { BackSaveHeader } from '@/components/headers/BackSaveHeader';
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay';
import { Translator } from '@/i18n/Translator';
import { SettingsPage } from '@/screens/settings/parts/SettingsPage';
import { SwipeSettingForm } from '@/screens/settings/SwipeSetting/SwipeSettingForm';
import { useInjection } from '@/screens/settings/SwipeSetting/useInjection';
import { Color } from '@/theme/colors';

export const SwipeSetting = () => {
  const { loading, saving, onPressBack, onPressSave } = useInjection();
  return (
    <SettingsPage
      header={
        <BackSaveHeader
          title={Translator.t('settings.top.itemSwipe')}
          disabled={loading}
          onPressBack={onPressBack}
          onPressSave={onPressSave}
        />
      }
      overlay={loading ? <SwipeSettingLoading /> : <LoadingOverlay visible={saving} />}
      style={styles.form}
    >
      <SwipeSettingForm />
    </SettingsPage>
  );
};

/** A feed that loads holds up only Save: touches pass. */
const SwipeSettingLoading = () => (
  <ActivityIndicator
    size="large"
    color={Color.GREY_700}
    accessibilityLabel={Translator.t('a11y.loading')}
    style={[StyleSheet.absoluteFill, styles.spinner]}
  />
);

const styles = StyleSheet.create({
  form: { gap: 16 },
  spinner: { pointerEvents: 'none' },
});

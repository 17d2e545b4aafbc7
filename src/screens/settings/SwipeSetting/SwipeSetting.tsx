import { StyleSheet } from 'react-native';
import { BackSaveHeader } from '@/components/headers/BackSaveHeader';
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay';
import { Spinner } from '@/components/Spinner';
import { Translator } from '@/i18n/Translator';
import { SettingsPage } from '@/screens/settings/parts/SettingsPage';
import { SwipeSettingForm } from '@/screens/settings/SwipeSetting/SwipeSettingForm';
import { useInjection } from '@/screens/settings/SwipeSetting/useInjection';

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
const SwipeSettingLoading = () => <Spinner style={[StyleSheet.absoluteFill, styles.spinner]} />;

const styles = StyleSheet.create({
  form: { gap: 16 },
  spinner: { pointerEvents: 'none' },
});

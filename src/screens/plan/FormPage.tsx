import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackSaveHeader } from '@/components/headers/BackSaveHeader';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay';
import { Page } from '@/components/page/Page';
import { Spinner } from '@/components/Spinner';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { createStyle } from '@/theme/theme';

type Props = {
  title: MessageKey;
  /** Until then a spinner stands for the form, and nothing can be saved. */
  initialized?: boolean;
  /** Disables the save button. */
  disabled?: boolean;
  saveText?: MessageKey;
  saving: boolean;
  /** It waits for something before it saves, and the form stays open: only a spinner tells of it. */
  busy?: boolean;
  onPressSave: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A form that makes a plan or changes something of it, between a cross and "save". */
export const FormPage = ({
  title,
  initialized = true,
  disabled,
  saveText,
  saving,
  busy,
  onPressSave,
  style,
  children,
}: Props) => {
  const styles = useStyles();
  const navigation = useAppNavigation();
  return (
    <Page
      scroll={{ showsVerticalScrollIndicator: false }}
      style={[styles.form, style]}
      header={
        <BackSaveHeader
          backIcon="close"
          title={Translator.t(title)}
          saveText={saveText && Translator.t(saveText)}
          disabled={disabled || !initialized}
          busy={busy && !saving}
          onPressBack={() => navigation.goBack()}
          onPressSave={onPressSave}
        />
      }
      overlay={<LoadingOverlay visible={saving} />}
    >
      {initialized ? children : <Spinner style={styles.spinner} />}
    </Page>
  );
};

const useStyles = () => {
  const { bottom } = useSafeAreaInsets();
  return createStyle({
    form: { gap: 16, paddingTop: 12, paddingBottom: 40 + bottom },
    spinner: { height: 300 },
  });
};

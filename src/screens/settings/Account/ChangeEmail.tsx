import { StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { CodeField, EmailField } from '@/screens/auth/shared/fields';
import { useChangeEmail } from '@/screens/settings/Account/useChangeEmail';
import { ErrorLine } from '@/screens/settings/parts/ErrorLine';
import { SettingsPage } from '@/screens/settings/parts/SettingsPage';

type Form = ReturnType<typeof useChangeEmail>;

export const ChangeEmail = () => {
  const form = useChangeEmail();
  return (
    <SettingsPage
      header={<BasicHeader title={Translator.t('settings.changeEmail.changeEmail')} />}
      overlay={<LoadingOverlay visible={form.loading} />}
      style={styles.form}
    >
      {form.isVerified ? <CodeStep {...form} /> : <AddressStep {...form} />}
    </SettingsPage>
  );
};

const AddressStep = ({ error, onChangeValueEmail, onPressChangeEmail }: Form) => (
  <>
    <EmailField
      placeholder={Translator.t('settings.changeEmail.newEmail')}
      maxLength={90}
      onChange={onChangeValueEmail}
      onSubmitEditing={onPressChangeEmail}
    />
    <ErrorLine text={error} />
    <Button
      type="primary"
      text={Translator.t('settings.changeEmail.changeBtn')}
      containerStyle={styles.button}
      onClick={onPressChangeEmail}
    />
  </>
);

const CodeStep = ({ email, code, error, onChangeValueCode, onPressConfirmCode }: Form) => (
  <>
    <Text type="Sys/Body3" color="GREY_900">
      {Translator.t('settings.changeEmail.sentMail')}
    </Text>
    <Text type="Sys/Headline2(1st)" color="GREY_900">
      {email}
    </Text>
    <Text type="Sys/Body3" color="GREY_900">
      {Translator.t('settings.changeEmail.enterVerifyCode')}
    </Text>
    <CodeField onChange={onChangeValueCode} onSubmitEditing={code.length === 6 ? onPressConfirmCode : undefined} />
    <ErrorLine text={error} />
    <Button
      type="primary"
      disabled={code.length !== 6}
      text={Translator.t('general.btn.send')}
      containerStyle={styles.button}
      onClick={onPressConfirmCode}
    />
  </>
);

const styles = StyleSheet.create({
  form: { gap: 12 },
  button: { marginTop: 12 },
});

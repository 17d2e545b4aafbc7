import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { updatePassword } from '@/platform/identity/account';
import { useAuth } from '@/platform/identity/AuthProvider';
import { identityErrorName } from '@/platform/identity/client';
import { PasswordField, PasswordRules } from '@/screens/auth/shared/fields';
import { ErrorLine } from '@/screens/settings/parts/ErrorLine';
import { SettingsPage } from '@/screens/settings/parts/SettingsPage';
import { checkPassword } from '@/utils/credentials';
import { useOneAtATime } from '@/utils/useOneAtATime';

export const ChangePassword = () => {
  const { oldPassword, newPassword, setOldPassword, setNewPassword, disabled, error, onPressChange, sending } =
    useInjection();
  const title = Translator.t('settings.changePassword.changePassword');
  return (
    <SettingsPage
      header={<BasicHeader title={title} />}
      overlay={<LoadingOverlay visible={sending} />}
      style={styles.form}
    >
      <PasswordField
        value={oldPassword}
        placeholder={Translator.t('settings.changePassword.currentPassword')}
        onChange={setOldPassword}
      />
      <PasswordField
        value={newPassword}
        placeholder={Translator.t('auth.forgotPassword.newPassword')}
        onChange={setNewPassword}
        onSubmitEditing={disabled ? undefined : onPressChange}
      />
      <PasswordRules {...checkPassword(newPassword)} />
      <Button type="primary" disabled={disabled} text={title} containerStyle={styles.button} onClick={onPressChange} />
      <ErrorLine text={error} />
    </SettingsPage>
  );
};

function explain(error: unknown) {
  switch (identityErrorName(error)) {
    case 'LimitExceededException':
      return '試行制限を超えました。しばらくしてからお試しください';
    case 'NotAuthorizedException':
    case 'InvalidPasswordException':
    case 'InvalidParameterException':
      return 'パスワードに誤りがあります';
    case 'NetworkError':
      return Translator.t('alert.networkError');
    default:
      return Translator.t('alert.accurredError');
  }
}

const useInjection = () => {
  const { goBackIfHere } = useAppNavigation();
  const { authUser } = useAuth();
  const [oneAtATime, sending] = useOneAtATime();
  const [oldPassword, setOldPassword] = useState('');
  const [newPassword, setNewPassword] = useState('');
  const [error, setError] = useState<string>();

  const change = async () => {
    logEvent('change_password', { status: 'click' });
    try {
      await updatePassword({ oldPassword, newPassword });
    } catch (refusal) {
      return setError(explain(refusal));
    }
    setError(undefined);
    logEvent('change_password', { status: 'success' });
    alert(Translator.t('auth.forgotPassword.changePassword'), undefined, [{ text: 'OK', onPress: goBackIfHere }]);
  };

  return {
    oldPassword,
    newPassword,
    setOldPassword,
    setNewPassword,
    error,
    sending,
    // The rules only inform: the identity service decides.
    disabled: !oldPassword || !newPassword || sending,
    onPressChange: () => authUser && oneAtATime(change),
  };
};

const styles = StyleSheet.create({
  form: { gap: 12 },
  button: { marginTop: 12 },
});

import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { useSentFields } from '@/components/forms/useSentFields';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { signIn } from '@/platform/identity/account';
import { identityErrorName } from '@/platform/identity/client';
import { changeIdentityConfig, prepareEmailSignIn } from '@/platform/identity/configuration';
import { isRefusal } from '@/platform/identity/lostAnswers';
import { AuthPage } from '@/screens/auth/AuthPage';
import { EmailField, PasswordField } from '@/screens/auth/shared/fields';
import { otherFailureText } from '@/screens/auth/shared/otherFailureText';
import { EmailLoginButton, SocialButtons } from '@/screens/auth/LoginButtons';
import { useSocialSignIn } from '@/screens/auth/useSocialSignIn';
import { createStyle, useTheme } from '@/theme/theme';
import { useOneAtATime } from '@/utils/useOneAtATime';

export const SignIn = () => {
  const { busy, password, disabled, onChangeEmail, onChangePassword, onPressSignIn, onPressForgotPassword, ...social } =
    useInjection();
  const styles = useStyles();
  return (
    <AuthPage title={Translator.t('auth.signin.loginHaveAccount')} inset={15} busy={busy}>
      <SocialButtons {...social} style={styles.social} />
      <View style={[styles.fields, useSentFields(busy)]}>
        <EmailField testID="signin_mail_address" maxLength={90} onChange={onChangeEmail} />
        <PasswordField
          testID="signin_password"
          placeholder={Translator.t('auth.signin.passwordWithLimit')}
          value={password}
          onChange={onChangePassword}
          onSubmitEditing={disabled ? undefined : onPressSignIn}
        />
      </View>
      <Text type="Sys/Caption" color="GREY_900">
        {Translator.t('auth.signin.forgotPassword')}
        <Text accessibilityRole="link" type="Sys/Caption" color="GREY_900" underline onPress={onPressForgotPassword}>
          {Translator.t('auth.signin.clickHere')}
        </Text>
      </Text>
      <EmailLoginButton
        testID="signin_button"
        title={Translator.t('auth.signin.login')}
        disabled={disabled}
        style={styles.submit}
        onClick={onPressSignIn}
      />
    </AuthPage>
  );
};

const NOT_CONFIRMED = 'メールアドレスの検証が未完了です';

const useInjection = () => {
  const { navigate, isFocused } = useAppNavigation();
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [run, busy] = useOneAtATime();
  const social = useSocialSignIn(run);

  useEffect(prepareEmailSignIn, []);

  /** No navigation here: Amplify announces the sign-in, and `useAuthentificationListener` opens the app. */
  const onPressSignIn = () =>
    run(async () => {
      try {
        await changeIdentityConfig('email');
        logEvent('click_email_auth');
        const { nextStep } = await signIn({ username: email, password });
        if (nextStep.signInStep === 'CONFIRM_SIGN_UP') alert(NOT_CONFIRMED);
      } catch (error) {
        // Whoever has gone on meanwhile, or has signed in in another tab, isn't asked to check what they entered here.
        if (!isFocused() || identityErrorName(error) === 'SignInOvertakenError') return;
        alert(refusalText(error));
        if (isRefusal(error)) setPassword('');
      }
    });

  return {
    ...social,
    busy,
    password,
    disabled: !email || !password,
    onChangeEmail: setEmail,
    onChangePassword: setPassword,
    onPressSignIn,
    onPressForgotPassword: () => {
      logEvent('click_forgot_pswd');
      navigate('auth/forgot-password');
    },
  };
};

function refusalText(error: unknown) {
  const name = identityErrorName(error);
  if (name === 'NotAuthorizedException') return Translator.t('auth.signin.emailOrPswdIncorrect');
  if (name === 'UserNotConfirmedException') return NOT_CONFIRMED;
  return otherFailureText(error);
}

const useStyles = () => {
  const { spaceSize } = useTheme();
  return createStyle({
    social: { gap: spaceSize.regular, marginTop: spaceSize.large, marginBottom: 56 },
    fields: { gap: spaceSize.regular, marginBottom: spaceSize.regular },
    submit: { minHeight: 50, marginTop: spaceSize.large },
  });
};

import { useEffect } from 'react';

import { Touchable } from '@/components/buttons/Touchable';
import { MailIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Text } from '@/components/Text';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { prepareEmailSignIn } from '@/platform/identity/configuration';
import { AuthPage } from '@/screens/auth/AuthPage';
import { SocialButtons } from '@/screens/auth/LoginButtons';
import { BeginnerCard } from '@/screens/auth/SignUp/BeginnerCard';
import { useSocialSignIn } from '@/screens/auth/useSocialSignIn';
import { createStyle, useTheme } from '@/theme/theme';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** How to register: through another service or by e-mail. */
export const SignUp = () => {
  const { busy, onPressEmail, onPressBeginner, ...social } = useInjection();
  const styles = useStyles();
  return (
    <AuthPage title={Translator.t('auth.signin.welcome')} inset={15} busy={busy}>
      <Heading text="auth.signin.easyRegistration" />
      <SocialButtons {...social} style={styles.social} />
      <Heading text="auth.signin.or" />
      <EmailSignUpButton onPress={onPressEmail} />
      <BeginnerCard style={styles.guide} onPress={onPressBeginner} />
    </AuthPage>
  );
};

const Heading = ({ text }: { text: MessageKey }) => (
  <Text color="GREY_800" textAlign="center" style={{ fontSize: 13, marginVertical: 16 }}>
    {Translator.t(text)}
  </Text>
);

const EmailSignUpButton = ({ onPress }: { onPress: () => void }) => {
  const styles = useStyles();
  return (
    <Touchable style={styles.email} onPress={onPress}>
      <MailIcon style={styles.mailIcon} />
      <Text style={styles.emailLabel}>{Translator.t('auth.signin.signupWithEmail')}</Text>
    </Touchable>
  );
};

const useInjection = () => {
  const { navigate } = useAppNavigation();
  const [run, busy] = useOneAtATime();
  const social = useSocialSignIn(run);

  useEffect(prepareEmailSignIn, []);

  return {
    ...social,
    busy,
    onPressEmail: () => navigate('auth/signup/email'),
    onPressBeginner: () => {
      logEvent('beginner', { type: 'auth' });
      navigate('auth/beginner', { type: 'auth' });
    },
  };
};

const useStyles = () => {
  const { color, radius, spaceSize } = useTheme();
  return createStyle({
    social: { gap: 15 },
    email: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spaceSize.small,
      minHeight: 50,
      borderRadius: radius.small,
      borderWidth: 1,
      borderColor: color.GREY_900,
      backgroundColor: color.GREY_50,
    },
    mailIcon: { width: 24, height: 24, color: color.GREY_700 },
    emailLabel: { fontSize: 18, color: color.GREY_900 },
    guide: { marginTop: 44 },
  });
};

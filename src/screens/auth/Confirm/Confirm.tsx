import { Button } from '@/components/buttons/Button';
import { MailIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { AuthPage } from '@/screens/auth/AuthPage';
import { createStyle, useTheme } from '@/theme/theme';

/** After a sign-up: the account is confirmed by the link in a mail, outside the app. */
export const Confirm = () => {
  const { onPressConfirm } = useInjection();
  const styles = useStyles();
  return (
    <AuthPage title={Translator.t('auth.signin.signupWithEmail')}>
      <MailIcon style={styles.icon} />
      <Text type="Sys/Headline1" color="GREY_900" textAlign="center" style={styles.headline}>
        {Translator.t('auth.confirm.tapAndComplete')}
      </Text>
      <Text type="Sys/Caption" color="GREY_900" textAlign="center" style={styles.caption}>
        {Translator.t('auth.confirm.proceedToLogin')}
      </Text>
      <Button
        testID="confirm_account_done_button"
        type="primary"
        text={Translator.t('auth.confirm.signin')}
        border
        containerStyle={styles.button}
        onClick={onPressConfirm}
      />
    </AuthPage>
  );
};

const useInjection = () => {
  const { navigate } = useAppNavigation();
  return { onPressConfirm: () => navigate('auth/signin') };
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    icon: { width: 28, height: 28, marginTop: 32, alignSelf: 'center', color: color.GREY_700 },
    headline: { marginTop: 32 },
    caption: { marginTop: 64 },
    button: { minHeight: 48, marginTop: 32 },
  });
};

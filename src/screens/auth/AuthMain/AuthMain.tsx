import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { Picture } from '@/components/pictures/Picture';
import { PilvoLogo } from '@/components/PilvoLogo';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { TermsOfService } from '@/screens/auth/AuthMain/TermsOfService';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

/** The first screen of everybody who isn't signed in. */
export const AuthMain = () => {
  const { onPressSignUp, onPressSignIn } = useInjection();
  const styles = useStyles();
  return (
    <Page safe="bottom" scroll={{ bounces: false }} style={styles.content}>
      <Picture
        decorative
        source={require('@/assets/images/welcome.png')}
        contentFit="cover"
        contentPosition="bottom"
        style={styles.picture}
      />
      <PilvoLogo style={styles.logo} />
      <Text type="Sys/Headline1" color="GREY_900" textAlign="center" style={styles.subtitle}>
        {Translator.t('auth.welcome.subtitle')}
      </Text>
      <View style={styles.buttons}>
        <Button
          testID="create_account"
          type="primary"
          text={Translator.t('auth.welcome.signUp')}
          containerStyle={styles.button}
          onClick={onPressSignUp}
        />
        <Button
          testID="login"
          type="primary"
          text={Translator.t('auth.welcome.login')}
          border
          containerStyle={[styles.button, styles.signIn]}
          textStyle={styles.signInText}
          onClick={onPressSignIn}
        />
      </View>
      <TermsOfService style={styles.terms} />
    </Page>
  );
};

const useInjection = () => {
  const { navigate } = useAppNavigation();
  return {
    onPressSignUp: () => {
      logEvent('onclick_signup');
      navigate('auth/signup');
    },
    onPressSignIn: () => {
      logEvent('onclick_signin');
      navigate('auth/signin');
    },
  };
};

const useStyles = () => {
  const { color, spaceSize } = useTheme();
  const { width, height } = useAppSize();
  return createStyle({
    content: { alignItems: 'center' },
    picture: { width, height: Math.min(height / 2, (width * 398) / 390) },
    logo: { width: 116, height: 36, marginTop: 24 },
    subtitle: { marginTop: 16, marginHorizontal: spaceSize.extraLarge },
    buttons: { alignSelf: 'stretch', gap: 16, marginTop: 24, marginHorizontal: spaceSize.extraLarge },
    button: { minHeight: 48 },
    signIn: { borderColor: color.GREY_400 },
    signInText: { color: color.GREY_700 },
    terms: { marginTop: 'auto', paddingTop: spaceSize.regular, marginBottom: 35, marginHorizontal: spaceSize.regular },
  });
};

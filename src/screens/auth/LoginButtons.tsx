import type { ImageSource } from 'expo-image';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { isAndroid } from '@/platform/device';
import type { useSocialSignIn } from '@/screens/auth/useSocialSignIn';
import { createStyle, useTheme } from '@/theme/theme';

type ProviderButtonProps = {
  title: string;
  onClick: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

const providerButton = (logo: ImageSource, width: number, height: number) =>
  function ProviderButton({ title, onClick, style, textStyle }: ProviderButtonProps) {
    const styles = useStyles();
    return (
      <Touchable style={[styles.provider, style]} onPress={onClick}>
        {/* The logos' own margin reaches into the border. */}
        <Picture decorative source={logo} contentFit="contain" style={{ width, height, marginVertical: -1 }} />
        <Text style={[styles.providerTitle, textStyle]}>{title}</Text>
      </Touchable>
    );
  };

const AppleLoginButton = providerButton(require('@/assets/images/apple.svg'), 34, 48);
const GoogleLoginButton = providerButton(require('@/assets/images/google.svg'), 40, 50);
const FacebookLoginButton = providerButton(require('@/assets/images/facebook.svg'), 40, 50);

type SocialButtonsProps = ReturnType<typeof useSocialSignIn> & { style?: StyleProp<ViewStyle> };

export const SocialButtons = ({ onPressApple, onPressGoogle, onPressFacebook, style }: SocialButtonsProps) => (
  <View style={style}>
    {!isAndroid && <AppleLoginButton title={Translator.t('auth.signin.signInWithApple')} onClick={onPressApple} />}
    <GoogleLoginButton title={Translator.t('auth.signin.signInWithGoogle')} onClick={onPressGoogle} />
    <FacebookLoginButton title={Translator.t('auth.signin.signInWithFacebook')} onClick={onPressFacebook} />
  </View>
);

type EmailLoginButtonProps = ProviderButtonProps & { testID?: string; disabled?: boolean };

export const EmailLoginButton = ({ title, onClick, disabled, testID, style, textStyle }: EmailLoginButtonProps) => {
  const styles = useStyles();
  return (
    <Button
      testID={testID}
      type="primary"
      text={title}
      disabled={disabled}
      containerStyle={[styles.email, style]}
      textStyle={textStyle}
      onClick={onClick}
    />
  );
};

const useStyles = () => {
  const { color, radius } = useTheme();
  return createStyle({
    provider: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      width: '100%',
      minHeight: 50,
      borderRadius: radius.small,
      borderWidth: 1,
      borderColor: color.GREY_900,
      backgroundColor: color.GREY_50,
    },
    providerTitle: { fontSize: 20, color: color.GREY_900 },
    email: { width: '100%', minHeight: 48 },
  });
};

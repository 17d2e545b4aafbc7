import { useNavigation, useRoute } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';

import { HeaderBar, HeaderButton } from '@/components/headers/HeaderBar';
import { CloseIcon } from '@/components/icons';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';

type Props = {
  title?: string;
  color?: 'default' | 'oriental-blue';
  /** In place of going back. */
  onPressBack?: () => void;
  /** The screen has no safe area of its own at the top: the header adds the inset. */
  disableSafeTop?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const RightCloseHeader = ({ title, color, onPressBack, disableSafeTop, style }: Props) => {
  const navigation = useNavigation();
  const { name } = useRoute();
  const blue = color === 'oriental-blue';

  const onPress = () => {
    logEvent('click_close', { name });
    if (onPressBack) onPressBack();
    else navigation.goBack();
  };

  return (
    <HeaderBar
      title={title}
      titleType="Sys/Headline3"
      titleSize={14}
      color={blue ? 'GREY_50' : 'GREY_900'}
      background={blue ? 'ORIENTAL_BLUE_500' : 'GREY_50'}
      safeTop={disableSafeTop}
      style={style}
      right={
        <HeaderButton
          Icon={CloseIcon}
          label={Translator.t('general.btn.close')}
          color={blue ? 'GREY_50' : 'GREY_700'}
          onPress={onPress}
        />
      }
    />
  );
};

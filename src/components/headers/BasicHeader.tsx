import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { HeaderBar, HeaderButton } from '@/components/headers/HeaderBar';
import { ArrowLeftBiggerIcon, CloseIcon } from '@/components/icons';
import { Translator } from '@/i18n/Translator';

type Props = {
  title?: string;
  iconType?: 'back' | 'close';
  /** In place of going back. */
  onPressBack?: () => void;
  renderRight?: () => ReactNode;
  /** Adds the device's top inset, for a screen that begins at the edge of the display. */
  safeTop?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const BasicHeader = ({ title, iconType = 'back', onPressBack, renderRight, safeTop, style }: Props) => {
  const navigation = useNavigation();
  const close = iconType === 'close';
  return (
    <HeaderBar
      title={title}
      titleType="Sys/Headline2(1st)"
      safeTop={safeTop}
      style={style}
      left={
        <HeaderButton
          Icon={close ? CloseIcon : ArrowLeftBiggerIcon}
          label={Translator.t(close ? 'general.btn.close' : 'general.btn.goBack')}
          onPress={() => (onPressBack ? onPressBack() : navigation.goBack())}
        />
      }
      right={renderRight?.()}
    />
  );
};

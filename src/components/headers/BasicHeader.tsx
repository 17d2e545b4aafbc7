import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { BackButton } from '@/components/headers/BackButton';
import { HeaderBar } from '@/components/headers/HeaderBar';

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

export const BasicHeader = ({ title, iconType, onPressBack, renderRight, safeTop, style }: Props) => (
  <HeaderBar
    title={title}
    titleType="Sys/Headline2(1st)"
    safeTop={safeTop}
    style={style}
    left={<BackButton icon={iconType} onPress={onPressBack} />}
    right={renderRight?.()}
  />
);

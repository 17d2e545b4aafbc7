import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import type { IconProps } from '@/components/icons';

/** The product's logo. Like an icon it takes size and colour from its style; without a colour it has its own. */
export const PilvoLogo = ({ style }: IconProps) => {
  const { width, height, color, ...rest } = StyleSheet.flatten(style) ?? {};
  return (
    <Image
      accessibilityLabel="PILVO"
      source={require('@/assets/images/logo.svg')}
      contentFit="contain"
      tintColor={color as string}
      style={{ width, height, ...rest }}
    />
  );
};

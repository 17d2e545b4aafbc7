import { Image, type ImageProps } from 'expo-image';
import { StyleSheet } from 'react-native';

/** The product's logo. Like an icon it takes size and colour from its style; without a colour it has its own. */
export const PilvoLogo = ({ style }: Pick<ImageProps, 'style'>) => (
  <Image
    accessibilityLabel="PILVO"
    source={require('@/assets/images/logo.svg')}
    contentFit="contain"
    tintColor={StyleSheet.flatten(style)?.color as string | undefined}
    style={style}
  />
);

import { StyleSheet } from 'react-native';

import { Picture, type PictureProps } from '@/components/pictures/Picture';

/** The product's logo. Like an icon it takes size and colour from its style; without a colour it has its own. */
export const PilvoLogo = ({ style }: Pick<PictureProps, 'style'>) => (
  <Picture
    label="PILVO"
    source={require('@/assets/images/logo.svg')}
    contentFit="contain"
    tintColor={StyleSheet.flatten(style)?.color as string | undefined}
    style={style}
  />
);

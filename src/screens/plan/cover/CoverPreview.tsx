import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Picture } from '@/components/pictures/Picture';
import { createStyle, useTheme } from '@/theme/theme';

type Props = {
  uri?: string;
  /** Lies over its lower edge. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A plan's cover as the forms show it. */
export const CoverPreview = ({ uri, children, style }: Props) => {
  const styles = useStyles();
  return (
    <View testID="cover-preview" style={[styles.cover, style]}>
      <Picture decorative source={uri} style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
};

const useStyles = () => {
  const { color, radius } = useTheme();
  return createStyle({
    cover: {
      justifyContent: 'flex-end',
      aspectRatio: 358 / 200,
      marginHorizontal: 16,
      borderRadius: radius.small,
      overflow: 'hidden',
      backgroundColor: color.GREY_100,
    },
  });
};

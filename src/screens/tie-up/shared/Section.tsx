import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Gradient } from '@/components/Gradient';
import { Text } from '@/components/Text';

type Props = PropsWithChildren<{
  /** A colour, or two from top to bottom. */
  ground?: string | readonly [string, string];
  title?: string;
  style?: StyleProp<ViewStyle>;
}>;

/** A band across a partner's page. Its children stand one under the other, 16 from the sides. */
export const Section = ({ ground, title, style, children }: Props) => (
  <View style={[styles.section, typeof ground === 'string' && { backgroundColor: ground }, style]}>
    {typeof ground === 'object' && <Gradient colors={ground} style={StyleSheet.absoluteFill} />}
    {!!title && (
      <Text role="heading" type="Sys/Headline1" color="GREY_900">
        {title}
      </Text>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 16, paddingHorizontal: 16, paddingVertical: 28, overflow: 'hidden' },
});

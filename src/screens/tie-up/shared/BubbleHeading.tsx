/*
 * Draws a heading in a rounded bubble with a small triangle under it. The color prop tints the
 * text alone.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Triangle } from '@/components/Triangle';
import { Color } from '@/theme/colors';
import type { FontType } from '@/theme/fonts';

type Props = { text: string; color: string; type?: FontType };

/** A white speech bubble that points at the cards below it. */
export const BubbleHeading = ({ text, color, type = 'Sys/Headline3' }: Props) => (
  <View style={styles.heading}>
    <View style={styles.bubble}>
      <Text role="heading" type={type} textAlign="center" style={{ color }}>
        {text}
      </Text>
    </View>
    <Triangle pointing="down" color={Color.GREY_50} width={14} height={8} />
  </View>
);

/**
 * The bubble's ground and the triangle are both GREY_50 and must stay equal to look like one
 * shape. flexShrink lets a long heading give way to the ornaments at its sides.
 */
const styles = StyleSheet.create({
  heading: { flexShrink: 1, alignItems: 'center' },
  bubble: { paddingHorizontal: 18, paddingVertical: 10, borderRadius: 20, backgroundColor: Color.GREY_50 },
});

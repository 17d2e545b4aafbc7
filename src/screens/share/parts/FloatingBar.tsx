/*
 * Draws a pressable bar with a text and, at its right end, whatever the caller passes. The two
 * colours come as names and are looked up in the current theme.
 */
import type { ReactNode } from 'react';
import { Touchable } from '@/components/buttons/Touchable';
import { Text } from '@/components/Text';
import type { ColorName } from '@/theme/colors';
import { createStyle, useTheme } from '@/theme/theme';

/**
 * `color` is for the text alone; what is passed as `right` must bring its own.
 */
type Props = { text: string; color: ColorName; ground: ColorName; right: ReactNode; onPress: () => void };

/** A button that floats over the end of a list. */
export const FloatingBar = ({ text, color, ground, right, onPress }: Props) => {
  const styles = useStyles(ground);
  return (
    <Touchable dim={0.9} style={styles.bar} onPress={onPress}>
      <Text type="Sys/Caption-Emphasis" color={color} numberOfLines={2} style={styles.text}>
        {text}
      </Text>
      {right}
    </Touchable>
  );
};

const useStyles = (ground: ColorName) => {
  const { color, radius } = useTheme();
  // Placed absolutely, so it takes no room in the layout and what lies behind runs on beneath it.
  // The height is a minimum, which lets a second line of text fit.
  return createStyle({
    bar: {
      position: 'absolute',
      left: 16,
      right: 16,
      bottom: 19,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      minHeight: 48,
      paddingVertical: 8,
      paddingHorizontal: 16,
      borderRadius: radius.xsmall,
      backgroundColor: color[ground],
      boxShadow: '0 2px 10px rgba(0, 0, 0, 0.2)',
    },
    text: { flex: 1 },
  });
};

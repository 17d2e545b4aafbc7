/*
 * Draws a small pressable pill with a label and, after it, an optional icon in the same ink. One
 * colour from the caller serves both looks: it always draws the border, and becomes either the ink
 * or the background.
 */
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import type { IconProps } from '@/components/icons';
import { Text } from '@/components/Text';
import { Color } from '@/theme/colors';

type Props = {
  label: string;
  /** Follows the label. */
  Icon?: ComponentType<IconProps>;
  color: string;
  outlined?: boolean;
  large?: boolean;
  onPress: () => void;
};

/** A pill in a partner's colour. */
export const ButtonIcon = ({ label, Icon, color, outlined, large, onPress }: Props) => {
  // With '#295B61', `outlined` gives that ink on GREY_50, and without it GREY_50 ink on '#295B61'.
  // The border stays in both cases, so the two looks have the same size.
  const [ink, backgroundColor] = outlined ? [color, Color.GREY_50] : [Color.GREY_50, color];
  return (
    <Touchable
      hitSlop={4}
      style={[styles.pill, large && styles.large, { borderColor: color, backgroundColor }]}
      onPress={onPress}
    >
      <Text type={large ? 'Sys/Headline3' : 'Sys/Caption-Emphasis'} style={{ color: ink }}>
        {label}
      </Text>
      {Icon && <Icon style={{ width: large ? 16 : 13, color: ink }} />}
    </Touchable>
  );
};

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 28,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 20,
  },
  large: { minHeight: 40 },
});

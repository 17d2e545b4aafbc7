/*
 * Draws a full-width bar with an icon, a text with an optional second line, and an end area for a
 * picture, an arrow or both. As in `ButtonIcon`, one colour and a flag settle the ink, border and
 * background. The middle column takes the width that the icon and the end leave.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { ArrowRightIcon, type IconProps } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Color } from '@/theme/colors';

type Props = {
  Icon: ComponentType<IconProps>;
  text: string;
  /** A second line. */
  note?: { text: string; color: string };
  color: string;
  filled?: boolean;
  /**
   * A minimum, 48 by default; a wrapped text or a note can make the bar taller.
   */
  height?: number;
  hasArrow?: boolean;
  /** Fills the right end, beneath the arrow. */
  picture?: { source: number; width: number };
  onPress: () => void;
};

/** A bar across the page that leads to another one. */
export const WideButton = ({ Icon, text, note, color, filled, height = 48, hasArrow, picture, onPress }: Props) => {
  // Icon, text and arrow share this ink. The note brings its own colour, so it has to suit
  // whichever background is chosen here.
  const [ink, backgroundColor] = filled ? [Color.GREY_50, color] : [color, Color.GREY_50];
  return (
    <Touchable style={[styles.bar, { minHeight: height, borderColor: color, backgroundColor }]} onPress={onPress}>
      <Icon style={{ color: ink }} />
      <View style={styles.texts}>
        <Text type="Sys/Headline3" style={{ color: ink }}>
          {text}
        </Text>
        {note && (
          <Text type="Sys/Caption" style={{ color: note.color }}>
            {note.text}
          </Text>
        )}
      </View>
      <View style={[styles.end, picture && { width: picture.width }]}>
        {picture && <Picture decorative source={picture.source} style={StyleSheet.absoluteFill} />}
        {hasArrow && <ArrowRightIcon style={[styles.arrow, { color: ink }]} />}
      </View>
    </Touchable>
  );
};

/**
 * `end` stretches to the bar's height because the picture fills it absolutely and would give it no
 * height. With only an arrow it is 16 + 10 = 26 wide. The bar's `overflow` cuts the picture to the
 * rounded corners.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 12,
    borderWidth: 1,
    borderRadius: 8,
    overflow: 'hidden',
  },
  texts: { flex: 1, gap: 4, paddingVertical: 3 },
  end: { alignSelf: 'stretch', alignItems: 'flex-end', justifyContent: 'center' },
  arrow: { width: 16, marginRight: 10 },
});

/*
 * Lays out a pressable row with a square thumbnail at the left and a column of optional texts
 * beside it. An absent or empty text leaves out its whole element, so the column's gap doesn't
 * open around a blank line. The backdrop is rendered first and positioned absolutely, which puts
 * it under the later children and keeps it from taking any width.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { CARD_SHADOW, PLACEHOLDER } from '@/screens/tie-up/shared/cardLook';
import { Color } from '@/theme/colors';

type Props = {
  thumbnail?: string | null;
  /** Of the thumbnail. */
  side?: number;
  /** A small line above the title. */
  lead?: string;
  title?: string | null;
  description?: string | null;
  /** Follows the description. */
  footer?: ReactNode;
  /** Lies at the right, beneath the texts. */
  backdrop?: ReactNode;
  /**
   * Background of the card. Null, undefined and an empty string fall back to GREY_50.
   */
  color?: string | null;
  raised?: boolean;
  onPress: () => void;
};

/** A playlist, or a picked spot, as a row. It grows with its texts: nothing is cut. */
export const MatomeCard = ({ thumbnail, side = 128, lead, title, description, color, raised, ...props }: Props) => (
  <Touchable
    testID="row-card"
    style={[styles.card, raised && CARD_SHADOW, { backgroundColor: color || Color.GREY_50 }]}
    onPress={props.onPress}
  >
    {props.backdrop && <View style={styles.backdrop}>{props.backdrop}</View>}
    <Picture decorative source={thumbnail} style={[styles.thumbnail, { width: side, height: side }]} />
    <View style={styles.texts}>
      {!!lead && (
        <Text type="Sys/Caption2" color="GREY_800">
          {lead}
        </Text>
      )}
      {!!title && (
        <Text type="Sys/Headline1" color="GREY_900">
          {title}
        </Text>
      )}
      {!!description && (
        <Text type="Sys/Caption" color="GREY_800">
          {description}
        </Text>
      )}
      {props.footer}
    </View>
  </Touchable>
);

/**
 * The texts' `flex: 1` gives them the width that the thumbnail leaves, so long copy wraps and
 * raises the card. With the default side the row is at least 128 + 2 × 12 = 152 high.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 12 },
  backdrop: { position: 'absolute', top: 0, right: 0, bottom: 0, justifyContent: 'center' },
  thumbnail: { borderRadius: 8, ...PLACEHOLDER },
  texts: { flex: 1, gap: 6 },
});

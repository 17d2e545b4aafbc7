import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import type { IconProps } from '@/components/icons';
import { Avatar } from '@/components/pictures/Avatar';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Color } from '@/theme/colors';
import { DUMMY_IMAGE } from '@/utils/images';
import { resizeImagePath } from '@/utils/resizeImagePath';

/** What the timeline's two kinds of card share. */
export const cardStyles = StyleSheet.create({
  card: { borderRadius: 12, overflow: 'hidden', backgroundColor: Color.GREY_100 },
  square: { width: '100%', aspectRatio: 1, backgroundColor: Color.GREY_200 },
  panel: { gap: 8, padding: 10 },
  /** The last line, which stands outside the card's own button because it holds another. */
  foot: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 10, paddingBottom: 10 },
});

type BadgeProps = { Icon: ComponentType<IconProps>; text: string; color: 'CORAL_500' | 'NAPLES_YELLOW_700' };

/** Tells the card's kind. */
export const Badge = ({ Icon, text, color }: BadgeProps) => (
  <RowColumn style={styles.badge}>
    <Icon style={{ width: 12, color: Color[color] }} />
    <Text framed type="Sys/Caption2-Emphasis" color={color}>
      {text}
    </Text>
  </RowColumn>
);

export const Writer = ({ name, avatar }: { name: string; avatar?: string | null }) => (
  <RowColumn style={styles.writer}>
    <Avatar source={resizeImagePath(avatar, 100) || DUMMY_IMAGE} size={20} />
    <Text type="Sys/Caption" color="GREY_700" numberOfLines={1} style={styles.name}>
      {name}
    </Text>
  </RowColumn>
);

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    gap: 3,
    height: 20,
    paddingHorizontal: 6,
    borderRadius: 10,
    backgroundColor: Color.GREY_50,
  },
  writer: { flex: 1, gap: 6 },
  name: { flex: 1 },
});

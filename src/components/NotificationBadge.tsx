/*
 * Lays a small mark over the upper right corner of whatever it wraps. The count variant is built
 * on the plain one: it passes a capped number as the mark's content, its own look as the style
 * override, and derives the hidden flag from the count. Both take their styles from the theme
 * through one hook, and the wrapped content is rendered whether or not the mark shows.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { createStyle, useTheme } from '@/theme/theme';

type Props = {
  children: ReactNode;
  hidden?: boolean;
  /** Overrides the badge's default position and look. */
  iconBadgeStyle?: StyleProp<ViewStyle>;
  layoutStyle?: StyleProp<ViewStyle>;
  /** What stands in the badge. */
  BadgeElement?: ReactNode;
};

/** A mark at the upper right of anything. */
export const NotificationBadge = ({ children, hidden, iconBadgeStyle, layoutStyle, BadgeElement }: Props) => {
  const styles = useStyles();
  return (
    <View style={layoutStyle}>
      {children}
      {!hidden && (
        <View testID="NotificationBadge.BadgeIcon" style={[styles.badge, iconBadgeStyle]}>
          {BadgeElement}
        </View>
      )}
    </View>
  );
};

type CountProps = {
  children: ReactNode;
  count?: number;
  badgeStyle?: StyleProp<ViewStyle>;
  layoutStyle?: StyleProp<ViewStyle>;
};

/**
 * A count of 0, a negative one or none hides the badge. 99 shows as "99", 100 as "99+".
 */
export const NotificationCountBadge = ({ children, count = 0, badgeStyle, layoutStyle }: CountProps) => {
  const styles = useStyles();
  return (
    <NotificationBadge
      hidden={count <= 0}
      layoutStyle={layoutStyle}
      iconBadgeStyle={[styles.count, badgeStyle]}
      BadgeElement={
        <Text framed color="GREY_50" style={styles.number}>
          {count > 99 ? '99+' : count}
        </Text>
      }
    >
      {children}
    </NotificationBadge>
  );
};

/**
 * `count` is merged over `badge`, so its automatic width with a minimum of 25 lets "99+" widen the
 * badge while the height stays 20.
 */
const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    badge: {
      position: 'absolute',
      top: -2,
      right: -2,
      width: 20,
      height: 20,
      borderRadius: 15,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: color.CORAL_400,
    },
    count: { top: -8, right: -12, width: 'auto', minWidth: 25, backgroundColor: color.CORAL_700 },
    number: { fontSize: 11, textAlign: 'center' },
  });
};

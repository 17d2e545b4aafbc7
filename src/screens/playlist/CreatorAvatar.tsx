import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/pictures/Avatar';
import { Picture } from '@/components/pictures/Picture';

type Props = {
  source?: string | number;
  size: number;
  /** The size of the official badge at its corner, for those who have one. */
  badgeSize?: number | false;
};

export const CreatorAvatar = ({ source, size, badgeSize }: Props) => (
  <View>
    <Avatar source={source} size={size} />
    {!!badgeSize && (
      <Picture
        decorative
        source={require('@/assets/images/official-badge.svg')}
        style={[styles.badge, { width: badgeSize, height: badgeSize }]}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  badge: { position: 'absolute', right: -2, bottom: -2 },
});

import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/pictures/Picture';
import { Color } from '@/theme/colors';

type Props = {
  source?: string | number;
  size: number;
  /** Of the official badge at its corner, for those who have one. */
  badgeSize?: number | false;
};

export const CreatorAvatar = ({ source, size, badgeSize }: Props) => (
  <View>
    <Picture decorative source={source} style={[styles.face, { width: size, height: size, borderRadius: size / 2 }]} />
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
  face: { backgroundColor: Color.GREY_200 },
  badge: { position: 'absolute', right: -2, bottom: -2 },
});

import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Text } from '@/components/Text';
import { logEvent } from '@/platform/analytics';
import { CreatorAvatar } from '@/screens/playlist/CreatorAvatar';
import { FollowerCounts } from '@/screens/playlist/FollowerCounts';
import type { InfluencerRecord } from '@/store/influencers/records';
import { Color } from '@/theme/colors';
import { useAppSize } from '@/theme/useAppSize';
import { resizeImagePath } from '@/utils/resizeImagePath';

/** What the picture needs, and what the texts do. */
export const useStripHeight = () => 90 + 70 * useAppSize().fontScale;

export const InfluencerCard = ({ item, layout }: { item: InfluencerRecord; layout: 'strip' | 'grid' }) => {
  const navigation = useAppNavigation();
  const { width, fontScale } = useAppSize();
  const height = useStripHeight();
  const frame =
    layout === 'strip'
      ? [styles.inStrip, { height, width: Math.max(width * 0.35, 130) }]
      : [styles.inGrid, fontScale > 1.3 ? styles.tall : styles.square];

  const onPress = () => {
    logEvent('click_influencer_card', { user_id: item.userId });
    navigation.navigate('common', { screen: 'influencers/show', params: { userId: item.userId } });
  };

  return (
    <Touchable testID="creator-card" style={[styles.card, frame]} onPress={onPress}>
      <CreatorAvatar source={resizeImagePath(item.heroImage, 300)} size={56} />
      <Text type="Sys/Headline3" color="GREY_900" numberOfLines={1} style={styles.name}>
        {item.displayName}
      </Text>
      <FollowerCounts services={item.services.slice(0, 2)} />
      <Text type="Sys/Caption2" color="GREY_700" textAlign="center" numberOfLines={2} style={styles[layout]}>
        {item.tag}
      </Text>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 4, paddingHorizontal: 8, borderRadius: 12, backgroundColor: Color.GREY_50 },
  inStrip: { marginRight: 8, paddingTop: 16 },
  inGrid: { justifyContent: 'center' },
  square: { aspectRatio: 1 },
  // Large texts need more.
  tall: { paddingVertical: 16 },
  name: { maxWidth: '100%' },
  strip: { marginTop: 4 },
  grid: { marginTop: 4, marginHorizontal: 8 },
});

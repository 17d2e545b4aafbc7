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

export const STRIP_HEIGHT = 160;

export const InfluencerCard = ({ item, layout }: { item: InfluencerRecord; layout: 'strip' | 'grid' }) => {
  const navigation = useAppNavigation();
  const { width } = useAppSize();
  const frame = layout === 'strip' ? [styles.inStrip, { width: Math.max(width * 0.35, 130) }] : styles.inGrid;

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
  inStrip: { height: STRIP_HEIGHT, marginRight: 8, paddingTop: 16 },
  inGrid: { justifyContent: 'center', aspectRatio: 1 },
  name: { maxWidth: '100%' },
  strip: { marginTop: 4 },
  grid: { marginTop: 4, marginHorizontal: 8 },
});

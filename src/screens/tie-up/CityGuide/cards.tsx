import { StyleSheet, View } from 'react-native';

import type { TieUpPopularSpot } from '@/api/operations/zudorovoriz';
import { numberOf } from '@/api/replies';
import { Touchable } from '@/components/buttons/Touchable';
import { GoogleMapIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { PLACEHOLDER } from '@/screens/tie-up/shared/cardLook';
import type { PlanRecord } from '@/store/plan/records';
import { Color } from '@/theme/colors';
import type { FontType } from '@/theme/fonts';
import { resizeImagePath } from '@/utils/resizeImagePath';

type Tile = { width: number; onPress: () => void };

export const PlanTile = ({ plan, width, onPress }: Tile & { plan: PlanRecord }) => (
  <Touchable testID="plan-tile" style={[styles.card, { width }]} onPress={onPress}>
    <Picture decorative source={resizeImagePath(plan.heroImage, 400)} style={styles.cover} />
    <View style={[styles.footer, { minHeight: 56 }]}>
      <Text type="Sys/Caption-Emphasis" color="GREY_900" numberOfLines={2}>
        {plan.title}
      </Text>
    </View>
  </Touchable>
);

/** Rounded first: `toFixed` alone takes 4.35 down. */
const ratingText = (rating?: number) => (rating ? (Math.round(rating * 10) / 10).toFixed(1) : '--');

export const SpotCard = ({
  spot,
  stationType,
  width,
  onPress,
}: Tile & { spot: TieUpPopularSpot; stationType: FontType }) => (
  <Touchable testID="spot-tile" style={[styles.card, { width }]} onPress={onPress}>
    <View>
      <Picture decorative source={resizeImagePath(spot.hero_image, 400)} style={styles.photo} />
      <RowColumn style={styles.rating}>
        <GoogleMapIcon style={styles.logo} />
        <Text type="Sys/Caption2" color="GREY_900">
          {ratingText(numberOf(spot.gm_rating))}
        </Text>
      </RowColumn>
    </View>
    <View style={[styles.footer, { minHeight: 48 }]}>
      <Text type="Sys/Caption-Emphasis" color="GREY_900" numberOfLines={1}>
        {[spot.region_name, spot.name].filter(Boolean).join('/')}
      </Text>
      <Text type={stationType} color="GREY_700" numberOfLines={1}>
        {spot.station_name}
      </Text>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  card: { borderRadius: 12, overflow: 'hidden', backgroundColor: Color.GREY_50 },
  cover: { width: '100%', aspectRatio: 156 / 130, ...PLACEHOLDER },
  photo: { width: '100%', aspectRatio: 173 / 127, ...PLACEHOLDER },
  footer: { justifyContent: 'center', gap: 2, paddingHorizontal: 10 },
  rating: {
    position: 'absolute',
    left: 8,
    bottom: 8,
    gap: 3,
    paddingHorizontal: 7,
    paddingVertical: 3,
    borderRadius: 10,
    backgroundColor: 'rgba(255,255,255,0.85)',
  },
  logo: { width: 11, color: Color.GREY_800 },
});

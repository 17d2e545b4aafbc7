/*
 * Lays out the shops found by the campaign search as cards in two columns. The grid reads only the
 * ids, and each card uses its id to look up the shop's record and its coupon history in the entity
 * tables. The card adds the distance from the user's current location when both positions are
 * known, and a press goes through `useLogThenOpen` to the shop's page.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { useLogThenOpen } from '@/screens/tie-up/shared/useLogThenOpen';
import type { CouponItemRecord } from '@/store/couponCampaign/records';
import type { RecordKey } from '@/store/entities/tables';
import { useAppSelector } from '@/store/hooks';
import { Color } from '@/theme/colors';
import { useAppSize } from '@/theme/useAppSize';
import type { Coordinates } from '@/utils/coordinates';
import { calcDisplayDistance, calcDistance } from '@/utils/distance';
import { resizeImagePath } from '@/utils/resizeImagePath';

const STAMP = require('@/assets/images/campaign/coupon-used-badge-belmor2023.png');

/** Not windowed: a street has some dozens of shops. Each card reads its own record, so a new page leaves it alone. */
export const ShopGrid = () => {
  const ids = useAppSelector((state) => state.couponCampaign.search.recordIds);
  // The 44 is the 16 of padding on both sides plus 12 between the columns. A width of 390 gives
  // 346 / 2 = 173. Rounding comes before halving, so 375 gives 165.5.
  const width = Math.floor(useAppSize().width - 44) / 2;
  return (
    <View style={styles.grid}>
      {ids.map((id) => (
        <Card key={id} id={id} width={width} />
      ))}
    </View>
  );
};

const Card = ({ id, width }: { id: RecordKey; width: number }) => {
  // All the hooks have to run before the early return below, because React needs the same hooks on
  // each render. An id without a record draws nothing, and one without a history entry just gets
  // no stamp.
  const shop = useAppSelector(({ entities }) => entities.couponItems[id]);
  const used = useAppSelector(({ entities }) => entities.couponHistories[id]?.used);
  const here = useAppSelector((state) => state.couponCampaign.condition.currentLocation);
  const open = useLogThenOpen();
  if (!shop) return null;

  // Missing parts are dropped before joining, so a shop with only a station name shows no stray
  // slash. With neither part this is an empty string, and the `!!` below turns it into false, as
  // React Native wants strings only inside a Text.
  const subLine = [distanceText(shop, here), shop.stationName].filter(Boolean).join(' / ');
  return (
    <Touchable
      testID="coupon-shop"
      style={[styles.card, { width }]}
      onPress={() => open.spot(shop.id, 'belmor2023_card', { id: shop.id })}
    >
      <View>
        <Picture decorative source={resizeImagePath(shop.heroImage, 300)} style={styles.thumbnail} />
        {used && <Picture label="クーポン使用済み" source={STAMP} style={styles.stamp} />}
      </View>
      <View style={styles.caption}>
        <Text color="GREY_900" numberOfLines={1} style={styles.title}>
          {[shop.regionName, shop.name].filter(Boolean).join('/')}
        </Text>
        {!!subLine && (
          <Text type="Sys/Caption2" color="GREY_700" numberOfLines={1}>
            {subLine}
          </Text>
        )}
      </View>
    </Touchable>
  );
};

/**
 * The coordinates are compared with undefined rather than tested for truth, so a latitude or
 * longitude of 0 still counts as a position. The empty string returned otherwise is filtered out
 * of the sub line.
 */
function distanceText({ latitude, longitude }: CouponItemRecord, here?: Coordinates) {
  if (!here || latitude === undefined || longitude === undefined) return '';
  return `ここから${calcDisplayDistance(calcDistance(here.latitude, here.longitude, latitude, longitude)).join('')}`;
}

/**
 * The gap between columns comes from `space-between`, not from a column gap; a single card in the
 * last row stays on the left. The stamp's negative offsets let it hang 5 over the thumbnail's
 * corner.
 */
const styles = StyleSheet.create({
  // The last cards scroll clear of the sheet's strip.
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 12,
    padding: 16,
    paddingBottom: 120,
  },
  card: { borderRadius: 8, backgroundColor: Color.GREY_50 },
  thumbnail: {
    width: '100%',
    aspectRatio: 173 / 127,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: Color.GREY_300,
  },
  stamp: { position: 'absolute', right: -5, bottom: -5, width: 70, height: 70, opacity: 0.85 },
  caption: { justifyContent: 'center', gap: 2, minHeight: 49, paddingHorizontal: 8 },
  title: { fontSize: 12, fontWeight: 'bold' },
});

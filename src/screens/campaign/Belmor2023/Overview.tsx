/*
 * Draws the top of the campaign's page: key visual, introduction, two links and a counter of used
 * coupons against the total. The counts are read from the store, so the parent passes in only what
 * happens when the details link is pressed. The link for shop owners is handled here and leads to
 * an outside form.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { ArrowRightIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { outsideAddress } from '@/platform/config';
import { useGuardedLink } from '@/screens/campaign/useGuardedLink';
import { CouponCampaign } from '@/store/enums';
import { useAppSelector } from '@/store/hooks';
import { Color } from '@/theme/colors';
import { BELMOR_HEADER_IMAGE_JA } from '@/utils/images';

export const Overview = ({ onPressCampaign }: { onPressCampaign: () => void }) => {
  // The two counts are selected one by one, so the component renders again when either value
  // changes, not on every change to the search state. They are shown as used over total, for
  // instance 3 / 40.
  const count = useAppSelector((state) => state.couponCampaign.search.couponCount);
  const usedCount = useAppSelector((state) => state.couponCampaign.search.couponUsedCount);
  const openLink = useGuardedLink(1500);
  // The form's address is looked up on the press, not during render, and the campaign's id is sent
  // along with the link's name.
  const onPressJoin = () =>
    openLink(outsideAddress('BELMOR_SHOP_FORM'), 'campaign_for_shop', { campaign_id: CouponCampaign.belmor2023 });

  return (
    <View style={styles.overview}>
      <Picture label="ベルモア通り クーポンキャンペーン" source={BELMOR_HEADER_IMAGE_JA} style={styles.keyVisual} />
      <View style={styles.body}>
        <Text type="Sys/Body3" color="GREY_900">
          ベルモア通りのお店で使えるクーポンを配布中！友だちを誘って、いろんなお店をめぐってみよう。
        </Text>
        <Touchable role="link" hitSlop={5} style={styles.link} onPress={onPressCampaign}>
          <Text type="Sys/Headline3" color="NAPLES_YELLOW_700">
            キャンペーン詳細はこちら
          </Text>
          <ArrowRightIcon style={{ width: 16, color: Color.NAPLES_YELLOW_500 }} />
        </Touchable>
        <Touchable role="link" hitSlop={5} style={styles.link} onPress={onPressJoin}>
          <Text type="Sys/Caption" color="GREY_700">
            【お店の方へ】参加希望の方はこちら
          </Text>
          <ArrowRightIcon style={{ width: 12, color: Color.GREY_700 }} />
        </Touchable>
        <RowColumn testID="coupon-counter" style={styles.counter}>
          <Text type="Sys/Headline3" color="GREY_900" style={styles.label}>
            🎫️ クーポン制覇数
          </Text>
          <Text type="Sys/Title3" color="NAPLES_YELLOW_500">
            {usedCount}
          </Text>
          <Text type="Sys/Caption" color="GREY_600">
            /
          </Text>
          <Text type="Sys/Body3" color="GREY_600">
            {count}
          </Text>
        </RowColumn>
      </View>
    </View>
  );
};

/**
 * The key visual has no fixed height: its ratio gives 248 at a width of 390, and the background
 * colour fills that space until the image is drawn. `alignSelf` on `link` keeps the pressable area
 * as wide as its content rather than the whole row. In the counter, `label` takes the free width,
 * which moves the numbers to the right end.
 */
const styles = StyleSheet.create({
  overview: { backgroundColor: Color.GREY_50 },
  keyVisual: { width: '100%', aspectRatio: 390 / 248, backgroundColor: Color.NAPLES_YELLOW_25 },
  body: { gap: 10, padding: 16, paddingBottom: 4 },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 2 },
  counter: { gap: 4, height: 44, paddingHorizontal: 16, borderRadius: 8, backgroundColor: '#FFF7E5' },
  label: { flex: 1 },
});

/*
 * Shows a coupon with a button that uses it up, for the campaigns listed in `VARIANTS`. The
 * route's params and the campaign's variant are merged into one props object, which feeds the
 * form, its styles and its press handler. A press logs the event, consumes the coupon in the store
 * and, on success, confirms it in a dialog whose OK button leaves the page. The shared form state
 * is set on mount and cleared on unmount.
 */
import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Touchable } from '@/components/buttons/Touchable';
import { TicketIcon } from '@/components/icons';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import type { CampaignParams } from '@/navigation/routes/campaign';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { TitledPage } from '@/screens/campaign/TitledPage';
import { formActions } from '@/store/couponCampaign/slice';
import { consume, fetchCampaignInfo } from '@/store/couponCampaign/thunks';
import { CouponCampaign } from '@/store/enums';
import { useAppDispatch } from '@/store/hooks';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';
import { AlertHelper } from '@/utils/AlertHelper';
import { useOneAtATime } from '@/utils/useOneAtATime';

interface Variant {
  /** The campaign's page counts the coupons that were used. */
  hasCounter: boolean;
  /** On a phone without a home bar: what is added to the button's height, and how much of it lies below the texts. */
  foot: { height: number; below: number };
}

/**
 * A campaign needs an entry here to have this screen: for any other id the lookup gives undefined
 * and `UseCoupon` renders nothing.
 */
const VARIANTS: Record<number, Variant> = {
  [CouponCampaign.dunmere]: { hasCounter: false, foot: { height: 0, below: 0 } },
  [CouponCampaign.belmor2023]: { hasCounter: true, foot: { height: 20, below: 10 } },
};

type Props = CampaignParams['campaign/use-coupon'] & Variant;

/** What the user shows at the counter. */
export const UseCoupon = () => {
  const { params } = useAppRoute<'campaign/use-coupon'>();
  const variant = VARIANTS[params.campaignId];
  return variant ? <CampaignUseCouponForm {...params} {...variant} /> : null;
};

const CampaignUseCouponForm = (props: Props) => {
  const { onPressUse, busy } = useInjection(props);
  const styles = useStyles(props);
  const button = (
    <Touchable label="クーポンを使う" aria-busy={busy} style={styles.button} onPress={onPressUse}>
      <RowColumn style={styles.buttonRow}>
        <TicketIcon style={styles.ticket} />
        <Text type="Sys/Headline1" color="GREY_50">
          クーポンを使う
        </Text>
      </RowColumn>
      <Text type="Sys/Caption" color="GREY_50">
        店員さんに見せながらタップ
      </Text>
    </Touchable>
  );
  // The fallback to a space keeps one line's height when the coupon has no text. The button is
  // passed as the page's footer, apart from the scrolled content.
  return (
    <TitledPage scroll title={props.spotName} iconType="close" footer={button} style={styles.body}>
      <Picture decorative source={props.couponImage} style={styles.coupon} />
      <Text type="Sys/Body3" color="GREY_900" style={styles.text}>
        {props.couponText || ' '}
      </Text>
      <Picture decorative source={require('@/assets/images/campaign/use-coupon2.png')} style={styles.tap} />
      <Text type="Sys/Headline3" color="GREY_900" textAlign="center">
        {'店員さんに見せながら\n「クーポンを使う」をタップしてください'}
      </Text>
      <Picture decorative source={require('@/assets/images/campaign/use-coupon3.png')} style={styles.arrow} />
    </TitledPage>
  );
};

/**
 * The whole exchange runs inside `oneAtATime`, and its `busy` flag is exposed on the button as
 * `aria-busy`.
 */
const useInjection = ({ campaignId, spotId, hasCounter }: Props) => {
  const dispatch = useAppDispatch();
  const { goBackIfHere } = useAppNavigation();
  const [oneAtATime, busy] = useOneAtATime();

  // The `void` makes the cleanup return nothing, as React expects, instead of the result of
  // `dispatch`.
  useEffect(() => {
    dispatch(formActions.setIsUseOne(true));
    return () => void dispatch(formActions.clear());
  }, [dispatch]);

  const onPressUse = () =>
    oneAtATime(async () => {
      // Logged before the request, so attempts that fail are counted too.
      logEvent('use_coupon', { campaign_id: campaignId, spot_id: spotId });
      // A falsy result ends the handler here: the user sees the error, stays on the page and gets
      // neither the refresh nor the confirmation.
      if (!(await dispatch(consume(campaignId, spotId)))) return AlertHelper.show('error', 'エラーが発生しました');
      // Fetches the counts again for a page that shows them. It isn't awaited, so the dialog
      // doesn't wait for it.
      if (hasCounter) void dispatch(fetchCampaignInfo(campaignId));
      alert('クーポンを使用しました', '', [{ text: 'OK', onPress: goBackIfHere }]);
    });
  return { onPressUse, busy };
};

const useStyles = ({ imageSize, foot }: Props) => {
  const { bottom } = useSafeAreaInsets();
  // The 32 is the body's padding of 16 on both sides, so a screen of 390 leaves 358. An image of
  // 716 by 400 is then drawn 200 high. Without a size, or with a width of 0, the height is 0 and
  // nothing is divided by zero.
  const width = useAppSize().width - 32;
  // `foot` counts only where the bottom inset is 0. An inset of 34 gives a minimum height of 98
  // with 34 below the texts; with no inset, belmor2023 gets 84 with 10 below, and dunmere 64 with
  // 0. The auto margin on `tap` moves the closing pictures and text to the bottom when the content
  // is shorter than the page.
  return createStyle({
    body: { alignItems: 'center', gap: 16, padding: 16 },
    coupon: { width, height: imageSize?.width ? (width * imageSize.height) / imageSize.width : 0, borderRadius: 12 },
    text: { alignSelf: 'stretch' },
    tap: { width: 223, height: 80, marginTop: 'auto' },
    arrow: { width: 16, height: 48 },
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: 2,
      minHeight: 64 + (bottom || foot.height),
      paddingBottom: bottom || foot.below,
      backgroundColor: Color.CORAL_400,
    },
    buttonRow: { gap: 6 },
    ticket: { width: 22, color: Color.GREY_50 },
  });
};

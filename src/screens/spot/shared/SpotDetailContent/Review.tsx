import { useRoute } from '@react-navigation/native';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import type { SpotReviewItem } from '@/api/operations/spot';
import { Touchable } from '@/components/buttons/Touchable';
import { ArrowRightIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Avatar } from '@/components/pictures/Avatar';
import { StarRating } from '@/components/StarRating';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { convertReviewCardItem, ReviewCard, type ReviewCardItem } from '@/screens/spot/shared/review/ReviewCard';
import { useSpotReviewReport } from '@/screens/spot/shared/useSpotReviewReport';
import { useSpotDetail } from '@/screens/spot/shared/SpotDetailContent/DetailProvider';
import { useReviewForm } from '@/screens/spot/shared/useReviewForm';
import { selectEvaluate } from '@/store/evaluates/selectors';
import { useAppSelector } from '@/store/hooks';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';
import { resizeImagePath } from '@/utils/resizeImagePath';

const SHOWN_REVIEWS = 5;

type Props = {
  /** Up to six: five are shown, a sixth means that there are more. */
  reviews: SpotReviewItem[];
  isClosed: boolean;
  style?: StyleProp<ViewStyle>;
};

/** What visitors say, and the invitation to join them. */
export const Review = ({ reviews, isClosed, style }: Props) => {
  const styles = useStyles();
  const { width } = useAppSize();
  const { evaluate, onPressShowMore, onPressSaveInVisited, onPressEditUserReview } = useInjection();
  if (evaluate?.visited && reviews.length === 0) return null;
  return (
    <View style={style}>
      <Text role="heading" type="Sys/Headline1" color="GREY_900">
        {Translator.t('spot.main.reviewOfVisiting')}
      </Text>
      {!evaluate?.visited && !isClosed && <EmptyCard style={styles.empty} onPressVisit={onPressSaveInVisited} />}
      <View style={styles.cards}>
        {reviews.slice(0, SHOWN_REVIEWS).map((review) => (
          <ReviewCard
            key={review.id}
            item={convertReviewCardItem(review)}
            photoSide={(width - 56) / 5}
            onPressEdit={onPressEditUserReview}
          />
        ))}
      </View>
      {reviews.length > SHOWN_REVIEWS && (
        <Touchable role="link" hitSlop={5} style={styles.more} onPress={onPressShowMore}>
          <Text type="Sys/Headline3" color="GREY_700">
            {Translator.t('spot.main.showMore')}
          </Text>
          <ArrowRightIcon style={styles.arrow} />
        </Touchable>
      )}
    </View>
  );
};

const useInjection = () => {
  const { name: screen } = useRoute();
  const navigation = useAppNavigation();
  const { spotId, isCommonStack, moveToTop } = useSpotDetail();
  const evaluate = useAppSelector((state) => selectEvaluate(state, spotId));
  const userId = useAppSelector((state) => state.user.user.id);
  const openReviewForm = useReviewForm({ spotId, isCommonStack });
  const reportReview = useSpotReviewReport();

  const log = (name: string) => logEvent('click_item', { screen, spot_id: spotId, name });

  return {
    evaluate,
    onPressShowMore() {
      logEvent('click_show_more_reviews', { screen, spot_id: spotId });
      navigation.navigate('spot/reviews', { spotId });
    },
    onPressSaveInVisited() {
      log('save_in_visit');
      openReviewForm(moveToTop);
    },
    onPressEditUserReview(item: ReviewCardItem) {
      if (item.userId === userId) {
        log('my_review');
        openReviewForm();
      } else {
        log('others_review');
        reportReview(item.id);
      }
    },
  };
};

type EmptyCardProps = { onPressVisit: () => void; style?: StyleProp<ViewStyle> };

const EmptyCard = ({ onPressVisit, style }: EmptyCardProps) => {
  const styles = useStyles();
  const avatar = useAppSelector(({ user }) => user.user.image_uri);
  return (
    <Touchable style={[styles.invitation, style]} onPress={onPressVisit}>
      <Avatar source={resizeImagePath(avatar, 100)} size={32} />
      <View aria-hidden>
        <StarRating disabled initialValue={0} maxCount={5} starStyle={styles.star} />
      </View>
      <Text type="Sys/Caption" color="GREY_700" style={styles.invitationText}>
        {Translator.t('spot.main.saveInVisited')}
      </Text>
    </Touchable>
  );
};

const useStyles = () => {
  const { color, radius } = useTheme();
  return createStyle({
    empty: { marginTop: 16 },
    cards: { gap: 40, marginTop: 24 },
    more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 4, marginTop: 24 },
    arrow: { width: 16, height: 16, color: color.GREY_700 },
    invitation: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      padding: 12,
      borderRadius: radius.small,
      backgroundColor: color.GREY_100,
    },
    star: { width: 20, height: 20, padding: 1, color: color.GREY_400 },
    invitationText: { flexShrink: 1 },
  });
};

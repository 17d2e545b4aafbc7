import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Gradient } from '@/components/Gradient';
import { DotsVerticalIcon, FootIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { StarRating } from '@/components/StarRating';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { Badge, cardStyles, Writer } from '@/screens/search/SearchTop/cardParts';
import { useSpotReviewReport } from '@/screens/spot/shared/useSpotReviewReport';
import type { VisitedReviewRecord } from '@/store/home/records';
import { Color } from '@/theme/colors';
import { DUMMY_IMAGE } from '@/utils/images';
import { resizeImagePath } from '@/utils/resizeImagePath';

type Props = { review: VisitedReviewRecord; enableImage: boolean };

/** A visit: under its photo, or without one under the spot's name and picture. */
export const TimelineReviewCard = ({ review, enableImage }: Props) => {
  const { reviewImage, reviewText } = review;
  const { onPress, onPressReviewMore } = useInjection(review);
  const spotName = [review.spotRegionName, review.spotName].filter(Boolean).join('/');
  return (
    <View testID="timeline-card" style={cardStyles.card}>
      <Touchable onPress={onPress}>
        {!!reviewImage && (
          <View>
            <Picture
              decorative
              source={enableImage || !reviewText ? resizeImagePath(reviewImage, 400) : undefined}
              style={cardStyles.square}
            />
            <Gradient colors={['transparent', 'rgba(0,0,0,.5)']} style={styles.shade}>
              <Text type="Sys/Caption-Emphasis" color="GREY_50" numberOfLines={1}>
                {spotName}
              </Text>
            </Gradient>
          </View>
        )}
        <View style={cardStyles.panel}>
          {!reviewImage && (
            <RowColumn style={styles.line}>
              <Picture decorative source={resizeImagePath(review.spotImage, 300) || DUMMY_IMAGE} style={styles.spot} />
              <Text type="Sys/Caption-Emphasis" color="GREY_900" numberOfLines={3} style={styles.spotName}>
                {spotName}
              </Text>
            </RowColumn>
          )}
          <VisitedBadgeAndRating reviewRate={review.reviewRate || 1} />
          {!!reviewText && (
            <Text type="Sys/Caption" color="GREY_900" numberOfLines={4}>
              {reviewText.replace(/\r?\n/g, ' ')}
            </Text>
          )}
        </View>
      </Touchable>
      <Touchable role="none" style={cardStyles.foot} onPress={onPress}>
        <Writer name={review.userName} avatar={review.userImage} />
        <Touchable label={Translator.t('spot.reportAccount.report')} hitSlop={10} onPress={onPressReviewMore}>
          <DotsVerticalIcon style={styles.more} />
        </Touchable>
      </Touchable>
    </View>
  );
};

const VisitedBadgeAndRating = ({ reviewRate }: { reviewRate: number }) => (
  <RowColumn style={styles.line}>
    <Badge Icon={FootIcon} text={Translator.t('general.term.visited')} color="NAPLES_YELLOW_700" />
    <StarRating disabled initialValue={reviewRate} maxCount={5} starStyle={styles.star} />
  </RowColumn>
);

const useInjection = ({ evId, spotId }: VisitedReviewRecord) => {
  const navigation = useAppNavigation();
  const { name: screen } = useRoute();
  const report = useSpotReviewReport();
  return {
    onPress() {
      logEvent('click_review_card', { screen, spot_id: spotId, evaluate_id: evId });
      navigation.navigate('spot/main', { spotId });
    },
    onPressReviewMore: () => report(evId),
  };
};

const styles = StyleSheet.create({
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, justifyContent: 'flex-end', height: 60, padding: 8 },
  line: { gap: 8 },
  spot: { width: 48, height: 48, borderRadius: 8, backgroundColor: Color.GREY_200 },
  spotName: { flex: 1 },
  star: { width: 12, height: 12, padding: 1 },
  more: { width: 16, color: Color.GREY_700 },
});

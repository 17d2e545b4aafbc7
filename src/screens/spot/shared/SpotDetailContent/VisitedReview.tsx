/*
 * Shows the user's own review of the spot in a panel, with a button to edit it. The local
 * useInjection gathers the spot, the user and the evaluation from the store and hands the
 * component plain values and one handler. Nothing is drawn until the evaluation is marked as
 * visited. The parts of the panel come from the same components that review cards use, so both
 * look alike.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { PencilIcon } from '@/components/icons';
import { Avatar } from '@/components/pictures/Avatar';
import { RowColumn } from '@/components/RowColumn';
import { StarRating } from '@/components/StarRating';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { checkedItems } from '@/screens/spot/shared/checkItems';
import { CheckItems } from '@/screens/spot/shared/review/CheckItems';
import { PrivateMark } from '@/screens/spot/shared/review/ReviewCard';
import { ReviewPhotos } from '@/screens/spot/shared/review/ReviewPhotos';
import { useSpotDetail } from '@/screens/spot/shared/SpotDetailContent/DetailProvider';
import { useReviewForm } from '@/screens/spot/shared/useReviewForm';
import { selectEvaluate } from '@/store/evaluates/selectors';
import { useAppSelector } from '@/store/hooks';
import { selectSpot } from '@/store/spots/selectors';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';
import { resizeImagePath } from '@/utils/resizeImagePath';

/** What the user wrote of their own visit. */
export const VisitedReview = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const styles = useStyles();
  const { width } = useAppSize();
  const { spotId, user, evaluate, hasChecks, onPressEdit } = useInjection();
  // Stands after the hooks, because React needs them called in the same order on each render.
  // Below this line evaluate is known to exist.
  if (!evaluate?.visited) return null;
  const { visitedDate: date, images, reviewText, publish } = evaluate;
  // The block of items is left out as a whole when it would have nothing to show: even an empty
  // View would add the panel's gap of 16 below the stars. A private review still gets the block,
  // for its mark. The photo side fits five in a row: at a width of 390 it is 62, and five with
  // four gaps of 4 take 326. With the panel's padding of 32 that makes 358, or 32 less than the
  // screen.
  return (
    <View style={[styles.panel, style]}>
      <RowColumn style={styles.header}>
        <View style={styles.badge}>
          <Text type="Sys/Caption-Emphasis" color="GREY_50">
            {date
              ? Translator.t('spot.main.visitedReview.visitedOn', { date })
              : Translator.t('general.term.visitedReview')}
          </Text>
        </View>
        <Touchable hitSlop={10} style={styles.edit} onPress={onPressEdit}>
          <PencilIcon style={styles.pencil} />
          <Text type="Sys/Caption" color="GREY_700">
            {Translator.t('spot.main.visitedReview.doEdit')}
          </Text>
        </Touchable>
      </RowColumn>
      <RowColumn style={styles.user}>
        <Avatar source={resizeImagePath(user.image_uri, 100)} size={24} />
        <StarRating disabled initialValue={evaluate.reviewRate ?? 0} maxCount={5} starStyle={styles.star} />
      </RowColumn>
      {(images.length > 0 || !!reviewText || hasChecks || !publish) && (
        <View style={styles.items}>
          <ReviewPhotos spotId={spotId} images={images.map(({ uri }) => uri)} side={(width - 80) / 5} resizeTo={200} />
          {!!reviewText && (
            <Text type="Sys/Body3" color="GREY_900">
              {reviewText}
            </Text>
          )}
          <CheckItems review={evaluate} />
          {!publish && <PrivateMark />}
        </View>
      )}
    </View>
  );
};

/**
 * Reads all it needs by the spotId of the surrounding detail provider, so the component takes no
 * prop but a style.
 */
const useInjection = () => {
  const { spotId, isCommonStack, moveToTop } = useSpotDetail();
  const openReviewForm = useReviewForm({ spotId, isCommonStack });
  const user = useAppSelector((state) => state.user.user);
  const spot = useAppSelector((state) => selectSpot(state, spotId));
  const evaluate = useAppSelector((state) => selectEvaluate(state, spotId));
  // hasChecks asks the same checkedItems that CheckItems draws from, so the test around the items
  // and what is drawn there cannot disagree. It is false as long as there is no visited
  // evaluation.
  return {
    spotId,
    user,
    evaluate,
    hasChecks: !!evaluate?.visited && checkedItems(evaluate).length > 0,
    onPressEdit() {
      // Without the spot in the store the tap does nothing: no event is logged and no form opens.
      if (!spot) return;
      logEvent('review_edit', { spot_id: spotId });
      // moveToTop travels along as the form's saved callback; it is not called here.
      openReviewForm(moveToTop);
    },
  };
};

const useStyles = () => {
  const { color, radius } = useTheme();
  return createStyle({
    panel: { gap: 16, padding: 16, borderRadius: radius.medium, backgroundColor: '#FEF9EE' },
    header: { justifyContent: 'space-between', gap: 8 },
    badge: {
      paddingVertical: 4,
      paddingHorizontal: 8,
      borderRadius: radius.tiny,
      backgroundColor: color.NAPLES_YELLOW_500,
    },
    edit: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    pencil: { width: 16, height: 16, color: color.GREY_700 },
    user: { gap: 8 },
    star: { width: 20, height: 20, padding: 1 },
    items: { gap: 12 },
  });
};

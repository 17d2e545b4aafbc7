/*
 * Draws one review from the backend as a card: writer and stars, photos, text, ticked items, date
 * of visit and a mark if it is private. convertReviewCardItem first turns the backend's reply into
 * the item that the card takes. The card compares the item's userId with the user in the store to
 * choose between an edit and a report button. PrivateMark and ReportButton are exported for use
 * outside the card as well.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import type { SpotReviewItem } from '@/api/operations/spot';
import { Touchable } from '@/components/buttons/Touchable';
import { LockIcon, MoreIcon, PencilIcon } from '@/components/icons';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { CheckItems } from '@/screens/spot/shared/review/CheckItems';
import { ReviewPhotos } from '@/screens/spot/shared/review/ReviewPhotos';
import { ReviewUserCard } from '@/screens/spot/shared/review/ReviewUserCard';
import { useAppSelector } from '@/store/hooks';
import { createStyle, useTheme } from '@/theme/theme';
import { dateFormat } from '@/utils/dates';

/**
 * Derived from the converter, so a field added there reaches the card's props without a second
 * declaration.
 */
export type ReviewCardItem = ReturnType<typeof convertReviewCardItem>;

/**
 * The six flags from isSlowly to isLowCost must keep names listed in checkItems, because the card
 * passes the whole item to CheckItems, which looks the flags up by name. Values are copied as they
 * come, without defaults.
 */
export const convertReviewCardItem = (review: SpotReviewItem) => ({
  /** The reviewer's evaluation; a report names it. */
  id: review.id,
  spotId: review.spot_id,
  userId: review.user_id,
  images: review.hero_images,
  isSlowly: review.review_slowly,
  isNearTheStation: review.review_near_the_station,
  isPhotogenic: review.review_photo,
  isFashionable: review.review_fashionable,
  isWifi: review.review_wifi,
  isLowCost: review.review_low_cost,
  isPublish: review.publish,
  userName: review.display_name,
  userThumbnail: review.avatar_image_uri,
  rate: review.review_rate,
  reviewText: review.review_text,
  visitedDate: review.visited_date,
});

/**
 * Both buttons hand the item to the same onPressEdit, so whoever passes it has to tell the user's
 * own review from another's, for instance by userId.
 */
type Props = {
  item: ReviewCardItem;
  /** The side of one photo; the row holds five. */
  photoSide: number;
  /** The user's own review is edited, any other reported. */
  onPressEdit: (item: ReviewCardItem) => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * Text and date are tested with a double negation, so that an empty string becomes false. The bare
 * string would otherwise land in the View, and React Native accepts strings only inside Text.
 * CheckItems and ReviewPhotos need no test here, as they draw nothing when they have nothing.
 */
export const ReviewCard = ({ item, photoSide, onPressEdit, style }: Props) => {
  const styles = useStyles();
  // The selector returns a boolean, so a change elsewhere in the user's data does not redraw the
  // card.
  const isMyReview = useAppSelector(({ user }) => user.user.id === item.userId);
  return (
    <View style={[styles.card, style]}>
      <RowColumn style={styles.profile}>
        <ReviewUserCard userThumbnail={item.userThumbnail} userName={item.userName} reviewRate={item.rate} />
        {isMyReview ? (
          <VisitEditButton onPress={() => onPressEdit(item)} />
        ) : (
          <ReportButton onPress={() => onPressEdit(item)} />
        )}
      </RowColumn>
      <ReviewPhotos
        spotId={item.spotId}
        images={item.images}
        side={photoSide}
        onOpen={() => logEvent('click_show_review_image')}
      />
      {!!item.reviewText && (
        <Text type="Sys/Body3" color="GREY_900">
          {item.reviewText}
        </Text>
      )}
      <CheckItems review={item} />
      {!!item.visitedDate && (
        <Text type="Sys/Caption" color="GREY_700">
          {Translator.t('spot.addReview.dateOfVisit')} {dateFormat(Translator.locale, item.visitedDate, 'yyyy/mm/dd')}
        </Text>
      )}
      {!item.isPublish && <PrivateMark />}
    </View>
  );
};

const VisitEditButton = ({ onPress }: { onPress: () => void }) => {
  const styles = useStyles();
  return (
    <Touchable label={Translator.t('general.btn.edit')} hitSlop={10} style={styles.edit} onPress={onPress}>
      <PencilIcon style={styles.icon} />
      <Text type="Sys/Caption" color="GREY_700">
        編集
      </Text>
    </Touchable>
  );
};

/**
 * Shows just three dots or the like to the eye, so the label is what tells a screen reader its
 * purpose.
 */
export const ReportButton = ({ onPress }: { onPress: () => void }) => {
  const { color } = useTheme();
  return (
    <Touchable label={Translator.t('spot.reportAccount.report')} hitSlop={10} onPress={onPress}>
      <MoreIcon style={{ color: color.GREY_700 }} />
    </Touchable>
  );
};

/** Only its writer sees the review. */
export const PrivateMark = () => {
  const styles = useStyles();
  return (
    <RowColumn style={styles.private}>
      <LockIcon style={styles.icon} />
      <Text type="Sys/Caption" color="GREY_700">
        {Translator.t('spot.addReview.private')}
      </Text>
    </RowColumn>
  );
};

/**
 * Shared by the card, its edit button and PrivateMark, each calling it for itself. The edit
 * button's radius of 14 is half its height of 28, which makes its ends round; change the two
 * together.
 */
const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    card: { gap: 12 },
    profile: { gap: 8 },
    edit: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      height: 28,
      paddingHorizontal: 12,
      borderWidth: 1,
      borderColor: color.GREY_400,
      borderRadius: 14,
    },
    icon: { width: 14, height: 14, color: color.GREY_700 },
    private: { gap: 4 },
  });
};

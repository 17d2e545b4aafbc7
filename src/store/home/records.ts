import type { VisitedReviewReply } from '@/api/operations/evaluate';
import { numberOf, textOf, withId } from '@/api/replies';

export type VisitedReviewRecord = ReturnType<typeof convertReview>;

export const convertReview = (review: VisitedReviewReply) => ({
  evId: withId(review, 'evaluate_id').evaluate_id,
  reviewText: textOf(review.review_text),
  reviewImage: review.review_image,
  reviewRate: numberOf(review.review_rate),
  spotId: withId(review, 'spot_id').spot_id,
  spotImage: review.spot_image,
  spotName: textOf(review.spot_name),
  spotRegionName: textOf(review.region_name),
  userId: review.user_id,
  userImage: review.user_image,
  userName: textOf(review.user_name),
});

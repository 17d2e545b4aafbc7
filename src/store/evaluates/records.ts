import type { EvaluateImage, IgSpotEvaluation, SpotEvaluationReply } from '@/api/operations/shared';
import { convertEach, numberOf, recordOf } from '@/api/replies';
import { LikeType } from '@/store/enums';

/** What the signed-in user thinks of a spot, the review of a visit included. */
export type SpotEvaluation = ReturnType<typeof convertSpotEvaluate>;
export type EvaluationImage = ReturnType<typeof convertEvaluateImage>;

/** In the form that the review form edits: photos that it adds are new, those that it drops marked for deletion. */
export const convertEvaluateImage = (image: EvaluateImage) => ({
  isNew: false as const,
  id: image.id,
  uri: image.url,
  mimeType: image.mime_type,
  delete: false,
  displayOrder: image.display_order,
});

const marksOf = ({ like_type, visited }: SpotEvaluationReply | IgSpotEvaluation) => ({
  like: like_type === LikeType.like,
  nope: like_type === LikeType.bad,
  visited,
});

export const convertSpotEvaluate = (evaluation: SpotEvaluationReply) => ({
  id: evaluation.id,
  spotId: evaluation.spot_id,
  userId: evaluation.user_id,
  ...marksOf(evaluation),
  displayOrderDate: evaluation.display_order_date,
  reviewRate: numberOf(evaluation.review_rate),
  reviewText: evaluation.review_text,
  reviewSlowly: evaluation.review_slowly,
  reviewNearTheStation: evaluation.review_near_the_station,
  reviewPhoto: evaluation.review_photo,
  reviewFashionable: evaluation.review_fashionable,
  reviewWifi: evaluation.review_wifi,
  reviewLowCost: evaluation.review_low_cost,
  publish: evaluation.publish,
  /** "yyyy/mm/dd" */
  visitedDate: evaluation.visited_date,
  lastUpdatedAt: evaluation.last_updated_at,
  images: convertEach(evaluation.spot_evaluate_images, convertEvaluateImage),
});

/** Where the user has no evaluation the backend answers with one that has no id. */
export const convertSpotEvaluates = (evaluations: SpotEvaluationReply[]) =>
  evaluations.filter((evaluation) => recordOf(evaluation).id).map(convertSpotEvaluate);

/** The one mark that a spot gets: a visit counts more than a like. */
export const markOf = (evaluation?: Pick<SpotEvaluation, 'visited' | 'like' | 'nope'>) =>
  (['visited', 'like', 'nope'] as const).find((mark) => evaluation?.[mark]);

/** The same for an Instagram spot, whose evaluations are kept as they came. */
export const igMarkOf = (evaluation?: IgSpotEvaluation) => markOf(evaluation && marksOf(evaluation));

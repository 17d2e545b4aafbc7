/*
 * Records a visit or review of either kind of spot, and shapes evaluations for replies.
 * `visitEvaluateSpot` resolves the photos, fetches the record and fills it in place;
 * `evaluationReply` then builds a copy with the date formatted and the picture addresses resolved,
 * so the stored record keeps its raw values.
 */
import { VisitSpotEvaluateParamsTypeEnum } from '@/api/enums';
import type { EvaluateImage } from '@/api/operations/shared';
import { spotOperations, type VisitImage } from '@/api/operations/spot';
import { findSpot } from '../data/spots';
import { type Caller, found, group, refuse } from './handlers';
import { evaluateIgSpot, type IgEvaluation, igEvaluationOf } from './igSpots';
import { uploadsOf } from './reviewPhotos';
import { evaluate, type Evaluation, evaluationOf, noReview } from './state';
import { endSwipes } from './swipes';

/** Spots and Instagram spots are reviewed alike. */
type Either = Evaluation | IgEvaluation;

/**
 * Gives dates such as 2024/03/05, in the time zone of the machine, as none is named here.
 */
const DAY = new Intl.DateTimeFormat('ja-JP', { year: 'numeric', month: '2-digit', day: '2-digit' });

export const photosOf = (caller: Caller, { spot_evaluate_images }: Either) =>
  (spot_evaluate_images ?? []).map((image) => ({ ...image, url: caller.picture(image.url) }));

export const evaluationReply = <One extends Either>(caller: Caller, evaluation: One): One => ({
  ...evaluation,
  // Formatted here, since the app shows this date as it comes.
  last_updated_at: evaluation.last_updated_at && DAY.format(new Date(evaluation.last_updated_at)),
  spot_evaluate_images: photosOf(caller, evaluation),
});

/** Of a private review others learn the visit and its stars, and of a pin nothing. */
export const asOthersSee = ({ pinned: _, ...evaluation }: Either): Either =>
  evaluation.publish ? evaluation : { ...evaluation, ...noReview() };

/** Photos kept from before, by their ids, and new ones, by those of their uploads. */
function chosenPhotos(userId: number, before: Either | undefined, images: VisitImage[]): EvaluateImage[] {
  // Kept photos are looked up only in this same review and new ones only among the caller's
  // uploads, so an id from anywhere else is refused.
  const photos = images.map((image) => {
    const photo =
      'id' in image
        ? before?.spot_evaluate_images?.find(({ id }) => id === image.id)
        : uploadsOf(userId).find(({ id }) => id === Number(image.temp_img_id));
    if (!photo) refuse(400, 'unknown_image', 'A photo of the review is not known');
    // Only the place in the order is taken from the request; address and type come from what is
    // stored.
    return { id: photo.id, url: photo.url, mime_type: photo.mime_type, display_order: image.display_order };
  });
  return photos.sort((a, b) => a.display_order - b.display_order);
}

export const visits = group(spotOperations, {
  visitEvaluateSpot(caller, { type, spot_id, images, visited_date, ...review }) {
    const userId = caller.user.id;
    const isSpot = type === VisitSpotEvaluateParamsTypeEnum.Spot;
    // Comes before the record is fetched for writing: an unknown photo ends the request with the
    // review as it was.
    const photos = chosenPhotos(userId, (isSpot ? evaluationOf : igEvaluationOf)(userId, spot_id), images);
    const evaluation = isSpot ? evaluate(userId, found(findSpot(spot_id), 'Spot').id) : evaluateIgSpot(userId, spot_id);
    const now = new Date().toISOString();
    if (isSpot && review.visited) endSwipes(userId, spot_id);
    // Has to run before the assignment below, which makes both values equal. A wanted spot now
    // marked as visited moves to the present; a later change of its stars leaves
    // `display_order_date` alone.
    if (review.visited !== evaluation.visited) evaluation.display_order_date = now;
    // The photos replace the former list, so one that the request leaves out is gone from the
    // review. A review that doesn't say otherwise is public.
    Object.assign(evaluation, review, {
      publish: review.publish ?? true,
      visited_date: visited_date ?? '',
      last_updated_at: now,
      spot_evaluate_images: photos,
    });
    return evaluationReply(caller, evaluation);
  },
});

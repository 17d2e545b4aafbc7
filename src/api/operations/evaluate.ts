/*
 * Lists reviews page by page and sets or clears the pin on an evaluated spot.
 */
import type { LightSpotModelTypeEnum } from '@/api/enums';
import { post, put } from '@/api/operation';
import type { LightSpotReply, Paged } from '@/api/operations/shared';

export interface VisitedReviewReply {
  evaluate_id: number;
  review_text?: string | null;
  review_image?: string | null;
  review_rate: number;
  spot_id: number;
  spot_image?: string | null;
  spot_name: string;
  region_name: string;
  user_id: number;
  user_image?: string | null;
  user_name: string;
}

interface UpdateEvaluatePinnedRequest {
  /**
   * Sent along with `id` to say which kind of record the id belongs to.
   */
  model_type: LightSpotModelTypeEnum;
  id: number;
  pinned: boolean;
}

/**
 * Although `fetchVisitedReviews` is a POST, its page goes into the query, since the name lacks the
 * `body:` prefix.
 */
export const evaluateOperations = {
  fetchVisitedReviews: post<(page: number) => Paged<VisitedReviewReply>>(
    '/api/private/evaluates/visited_reviews',
    'page',
  ),
  updateEvaluatePinned: put<
    (updateEvaluatePinnedRequest: UpdateEvaluatePinnedRequest) => { item?: LightSpotReply | null }
  >('/api/private/evaluates/pinned', 'body:updateEvaluatePinnedRequest'),
};

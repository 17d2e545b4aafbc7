/*
 * Covers a coupon campaign: its totals, its shops as a list or as map markers, the dishes, and the
 * use of a coupon. The campaign's id fills `{id}` in the path, and a shop is named separately by
 * `spot_id`. The two calls that record something are marked `unrepeatable`, so a lost answer does
 * not lead to a second use by itself.
 */
import { get, post, unrepeatable } from '@/api/operation';
import type { Items, MapItemReply, Paged, SpotEvaluationReply } from '@/api/operations/shared';
import type { Coordinates } from '@/utils/coordinates';

/** Both flags are always sent, false as well. */
interface SearchCampaignSpotsRequest {
  /**
   * Part of the JSON body here, while `fetchCouponDishes` sends its page in the query.
   */
  page: number;
  is_day: boolean;
  is_night: boolean;
}

export interface CampaignSpotReply extends Coordinates {
  id: number;
  name: string;
  name_eng?: string | null;
  region_name: string;
  station_name?: string | null;
  hero_image: string;
  is_day: boolean;
  is_night: boolean;
  /** The user has used this shop's coupon. */
  used: boolean;
}

interface ConsumeCouponRequest {
  /**
   * The shop where the coupon is used; the campaign is not repeated in the body.
   */
  spot_id: number;
  /** At most four coupon ids. */
  ext_ids: string[];
}

/** One use of a shop's coupon. */
export interface CouponHistory {
  created_at: string;
}

/**
 * Counts for the campaign as a whole: the call takes no shop. The uses at one shop come from
 * `fetchCouponInfo`.
 */
interface CouponCampaignInfo {
  total_count: number;
  used_count: number;
}

export interface CouponDish {
  id: number;
  hero_image: string;
}

/** `id` is the campaign's. */
export const couponOperations = {
  consumeCoupon: unrepeatable(
    post<
      (
        id: number,
        consumeCouponRequest: ConsumeCouponRequest,
      ) => { histories: CouponHistory[]; evaluate?: SpotEvaluationReply | null }
    >('/api/private/coupon_campaigns/{id}/consume_coupon', 'id', 'body:consumeCouponRequest'),
  ),
  createBelmorAnswer: unrepeatable(
    post<(createBelmorAnswerRequest: object) => unknown>(
      '/api/private/coupon_campaigns/belmor_answer',
      'body:createBelmorAnswerRequest',
    ),
  ),
  fetchCampaignInfo: get<(id: number) => CouponCampaignInfo>('/api/private/coupon_campaigns/{id}', 'id'),
  fetchCouponDishes: get<(id: number, page: number, spotId: number) => Paged<CouponDish>>(
    '/api/private/coupon_campaigns/{id}/dishes',
    'id',
    'page',
    'spot_id',
  ),
  fetchCouponInfo: get<(id: number, spotId: number) => { histories: CouponHistory[]; coupon: unknown }>(
    '/api/private/coupon_campaigns/{id}/coupon_info',
    'id',
    'spot_id',
  ),
  searchCampaignMapItems: post<(id: number) => Items<MapItemReply>>(
    '/api/private/coupon_campaigns/{id}/maps/search',
    'id',
  ),
  searchCampaignSpots: post<
    (id: number, searchCampaignSpotsRequest: SearchCampaignSpotsRequest) => Paged<CampaignSpotReply>
  >('/api/private/coupon_campaigns/{id}/search', 'id', 'body:searchCampaignSpotsRequest'),
};

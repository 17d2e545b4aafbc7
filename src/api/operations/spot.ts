import type {
  ESearchFilterType,
  ESearchOrderType,
  ESearchOrderWithRandomType,
  VisitSpotEvaluateParamsTypeEnum,
} from '@/api/enums';
import { get, post, unrepeatable } from '@/api/operation';
import type {
  FixReport,
  IgSpotEvaluation,
  Items,
  LightSpotReply,
  NamedPlace,
  Paged,
  ReviewFlags,
  SpotEvaluationReply,
  TopLevelPaged,
} from '@/api/operations/shared';
import type { Coordinates } from '@/utils/coordinates';

export interface SpotEvaluateParams {
  spot_id: number;
  /** 1 like, 2 nope. */
  like_type: number;
  /** True from the swipe deck; the spot screen leaves it out. */
  force_update_display_order?: boolean;
}

/** Clearing a visit sends `visited` false, every flag false, rating 0 and no photos, without `publish` and the date. */
export interface VisitSpotEvaluateParams extends ReviewFlags {
  type: VisitSpotEvaluateParamsTypeEnum;
  /** The Instagram spot's id when `type` says so. */
  spot_id: number;
  visited: boolean;
  review_rate: number;
  review_text: string;
  publish?: boolean;
  /** "yyyy/mm/dd"; null when the user set no date. */
  visited_date?: string | null;
  images: VisitImage[];
}

/** A photo added in this edit, by the id its upload answered, or one kept from before. */
export type VisitImage =
  { temp_img_id: string | number; display_order: number } | { id: number; display_order: number };

/** The same filter reads a page and counts the whole list. */
export interface FetchEvaluateLightSpotsRequest {
  filter_type: ESearchFilterType;
  order_type: ESearchOrderType;
  region_id?: number;
  spot_genre_ids?: number[];
  area_ids?: number[];
  /** -1 from a folder's screens while they have no folder; other lists leave it out. */
  folder_id?: number;
  /** Lowest map-service rating to keep. */
  gm_rating?: number;
}

export interface SearchSpotParams {
  name?: string;
  region_id?: number;
  area_ids: number[];
  station_ids?: number[];
  qorvan_station_id?: number;
  genre_ids: number[];
  order_type: ESearchOrderWithRandomType;
  /** Only with the order "near" or `is_nearest_first`. */
  latitude?: number;
  longitude?: number;
  ignore_igspot?: boolean;
  instagrammable?: boolean;
  is_open_now?: boolean;
  gm_rating?: number;
  /** Only curated spots. */
  is_premium?: boolean;
  is_nearest_first?: boolean;
}

interface SpotIdea {
  spot_name: string;
  googlemap_url: string;
  instagram_url?: string;
  idea?: string;
  homepage_url?: string;
  genre_id?: number;
}

export interface SpotReply extends Coordinates {
  /** The numeric id, also when the spot was asked for by its public one. */
  id: number;
  /** The public id, last segment of the spot's web address. */
  ext_id: string;
  closed: boolean;
  name: string;
  name_eng: string;
  rating?: number | null;
  addr_full_name: string;
  genres: SpotGenre[];
  region?: NamedPlace | null;
  area?: NamedPlace | null;
  station?: NamedPlace | null;
  qorvan_bus_station?: QorvanBusStop | null;
  tags: string[];
  opening_hours: OpeningHour[];
  opening_hour_option?: string | null;
  /** Week days, 0 Sunday to 6 Saturday. */
  regular_holidays: number[];
  regular_holiday_option?: string | null;
  price_day: string;
  price_night: string;
  price_option?: string | null;
  /** 1 to 4. */
  price_level: number;
  /** One line of text each. */
  nearest_stations: string[];
  phones: string[];
  youtube_id?: string | null;
  hero_image: string;
  images: SpotImageReply[];
  /** Ids of Instagram posts. */
  instagram_image_ids: string[];
  ig_hash_tag: string;
  /** Outside review pages. */
  review_urls: { name: string; url: string }[];
  gm_place_id: string;
  /** The spot belongs to the anime tie-up. */
  is_frulan: boolean;
}

export interface SpotGenre {
  id: number;
  name: string;
  emoji: string;
}

/** Passed on whole to the bus stop's screen, which needs the id only. */
export interface QorvanBusStop {
  id: number;
  name?: string;
}

export interface OpeningHour {
  /** 0 Sunday to 6 Saturday. */
  week_day: number;
  /** "09:00"; a whole day is "00:00" to "24:00". */
  start_time: string;
  end_time: string;
}

export interface SpotImageReply {
  url: string;
  is_main: boolean;
  display_order: number;
  owner_sns_account_name?: string | null;
  owner_sns_url?: string | null;
  ig_origin_url?: string | null;
}

export interface SpotSearchItem extends Coordinates {
  id: number;
  name: string;
  hero_image?: string | null;
  region_id: number;
  /** 0 or empty for none, as for the station. */
  area_id?: number | null;
  station_id?: number | null;
  gm_rating?: number | null;
  gm_place_id?: string | null;
  visited: boolean;
  /** 1 like, 2 nope. */
  like_type?: number | null;
  review_rate?: number | null;
}

interface SpotSearchPage extends TopLevelPaged<SpotSearchItem> {
  /** Spots found on all pages. */
  count: number;
}

export interface SpotNameSuggestion extends Coordinates {
  id: number;
  name: string;
  region_id: number;
  /** 0 or empty for none, as for the station. */
  area_id?: number | null;
  station_id?: number | null;
  closed: boolean;
}

/** Another user's public review of a spot. */
export interface SpotReviewItem extends ReviewFlags {
  /** The reviewer's evaluation; a report names it. */
  id: number;
  spot_id: number;
  user_id: number;
  display_name: string;
  avatar_image_uri: string;
  review_rate: number;
  review_text: string;
  publish: boolean;
  /** "yyyy/mm/dd" */
  visited_date?: string | null;
  hero_images: string[];
}

/** A photo of the spot with its owner on Instagram. */
export interface SpotPhoto {
  spot_id: number;
  url: string;
  owner_sns_account_name?: string | null;
  owner_sns_url?: string | null;
}

export interface NearbySpot extends Coordinates {
  id: number;
  name: string;
  hero_image?: string | null;
  gm_rating?: number | null;
  genre_emoji?: string | null;
}

/** What a spot's card in a chat shows. */
export interface SpotForChat {
  id: number;
  name: string;
  region_name?: string | null;
  station_name?: string | null;
  thumbnail?: string | null;
}

export interface SpotMemoReply {
  id: number;
  memo: string;
  user_id: number;
  spot_id: number;
}

export const spotOperations = {
  createSpotFixReport: unrepeatable(
    post<(id: number, createIgSpotFixReportRequest: FixReport) => unknown>(
      '/api/private/spots/{id}/fix_report',
      'id',
      'body:createIgSpotFixReportRequest',
    ),
  ),
  /** Discards uploaded review photos that no saved review uses. */
  deleteAllEvaluateImages: post<() => unknown>('/api/private/spots/evaluates/delete_all_evaluate_images'),
  deleteEvaluateImage: post<(deleteEvaluateImageRequest: object) => unknown>(
    '/api/private/spots/evaluates/delete_evaluate_image',
    'body:deleteEvaluateImageRequest',
  ),
  evaluateSpot: post<(spotEvaluateParams: SpotEvaluateParams) => SpotEvaluationReply>(
    '/api/private/spots/evaluates/evaluate',
    'body:spotEvaluateParams',
  ),
  /** The deck passed over the spot without a like or nope. */
  evaluatedSpot: post<(evaluatedSpotRequest: { spot_id: number }) => unknown>(
    '/api/private/spots/evaluates/evaluated',
    'body:evaluatedSpotRequest',
  ),
  fetchEvaluateLightSpots: post<
    (page: number, fetchEvaluateLightSpotsRequest: FetchEvaluateLightSpotsRequest) => Paged<LightSpotReply>
  >('/api/private/spots/evaluated_v8', 'page', 'body:fetchEvaluateLightSpotsRequest'),
  fetchOnboardingSpots: post<(fetchOnboardingSpotsRequest: object) => unknown>(
    '/api/private/spots/onboarding_spots',
    'body:fetchOnboardingSpotsRequest',
  ),
  /** By the numeric or the public id. */
  fetchSpot: get<(id: number | string) => SpotReply>('/api/private/spots/{id}', 'id'),
  fetchSpotEvaluate: get<(id: number) => { evaluate?: SpotEvaluationReply | null }>(
    '/api/private/spots/{id}/evaluate',
    'id',
  ),
  fetchSpotForChat: get<(id: number) => { spot: SpotForChat }>('/api/private/spots/{id}/show_for_chat', 'id'),
  fetchSpotImages: get<(id: number, page: number) => Items<SpotPhoto>>('/api/private/spots/{id}/images', 'id', 'page'),
  fetchSpotMemo: get<(id: number) => { memo?: SpotMemoReply | null }>('/api/private/spots/{id}/memo', 'id'),
  fetchSpotNealySpots: get<(id: number) => Items<NearbySpot>>('/api/private/spots/{id}/nealy_spots', 'id'),
  fetchSpotReviewImages: get<(id: number, page: number) => Items<{ hero_image: string }>>(
    '/api/private/spots/{id}/review_images',
    'id',
    'page',
  ),
  fetchVisitedCount: get<() => unknown>('/api/private/spots/evaluates/visited_count'),
  getEvaluateCount: post<(fetchEvaluateLightSpotsRequest: FetchEvaluateLightSpotsRequest) => { count: number }>(
    '/api/private/spots/evaluated_count_v8',
    'body:fetchEvaluateLightSpotsRequest',
  ),
  getSpotReviews: get<(spotId: number, page: number, perPage?: number) => Paged<SpotReviewItem>>(
    '/api/private/spots/{spot_id}/reviews',
    'spot_id',
    'page',
    'per_page?',
  ),
  requestRecommendSpot: unrepeatable(
    post<(requestRecommendSpotRequest: object) => unknown>(
      '/api/private/spots/request_recommend',
      'body:requestRecommendSpotRequest',
    ),
  ),
  searchSpots: post<(page: number, searchSpotParams: SearchSpotParams) => SpotSearchPage>(
    '/api/private/spots/search_v3',
    'page',
    'body:searchSpotParams',
  ),
  searchSpotsByName: get<(name: string) => Items<SpotNameSuggestion>>('/api/private/spots/search_by_name_v2', 'name'),
  sendSpotCounselFeedback: unrepeatable(
    post<(sendSpotCounselFeedbackRequest: object) => unknown>(
      '/api/private/spots/request_recommend_feedback',
      'body:sendSpotCounselFeedbackRequest',
    ),
  ),
  sendSpotIdea: unrepeatable(
    post<(sendSpotIdeaRequest: SpotIdea) => unknown>('/api/private/spots/suggest_idea', 'body:sendSpotIdeaRequest'),
  ),
  updateSpotMemo: post<(updateSpotMemoRequest: { spot_id: number; memo: string }) => { item: SpotMemoReply }>(
    '/api/private/spots/memos',
    'body:updateSpotMemoRequest',
  ),
  uploadEvaluateImage: unrepeatable(
    post<(uploadEvaluateImageRequest: object) => unknown>(
      '/api/private/spots/evaluates/upload_evaluate_image',
      'body:uploadEvaluateImageRequest',
    ),
  ),
  visitEvaluateSpot: post<(visitSpotEvaluateParams: VisitSpotEvaluateParams) => SpotEvaluationReply | IgSpotEvaluation>(
    '/api/private/spots/evaluates/visit_evaluate_v2',
    'body:visitSpotEvaluateParams',
  ),
};

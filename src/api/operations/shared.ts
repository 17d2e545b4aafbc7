/** Wire types that several operation groups share. What a reply may leave out is optional and may be null. */

/** A further page exists while `next_page` holds a number other than 0. */
export interface PageMeta {
  next_page?: number | null;
}

export interface Paged<T> {
  items: T[];
  meta: PageMeta;
}

/** The older lists tell the next page beside their items. */
export interface TopLevelPaged<T> extends PageMeta {
  items: T[];
}

/** A whole list, without pages. */
export interface Items<T> {
  items: T[];
}

/** A region, area, station or prefecture inside another record. */
export interface NamedPlace {
  id: number;
  name: string;
}

export interface ReviewFlags {
  review_slowly: boolean;
  review_near_the_station: boolean;
  review_photo: boolean;
  review_fashionable: boolean;
  review_wifi: boolean;
  review_low_cost: boolean;
}

export interface EvaluateImage {
  id: number;
  url: string;
  mime_type: string;
  display_order: number;
}

interface Evaluation extends ReviewFlags {
  id: number;
  user_id: number;
  /** 1 like, 2 nope, anything else neither. */
  like_type?: number | null;
  visited: boolean;
  display_order_date?: string | null;
  review_rate?: number | null;
  review_text?: string | null;
  publish: boolean;
  /** "yyyy/mm/dd" */
  visited_date?: string | null;
  last_updated_at?: string | null;
  spot_evaluate_images?: EvaluateImage[] | null;
}

export interface SpotEvaluationReply extends Evaluation {
  spot_id: number;
  ig_spot_id?: undefined;
}

export interface IgSpotEvaluation extends Evaluation {
  ig_spot_id: number;
}

/** One line of the saved and visited lists; "myspot" is a spot taken from an Instagram post. */
export interface LightSpotReply {
  model_type: 'spot' | 'myspot';
  id: number;
  ext_id?: string | null;
  latitude: number | string;
  longitude: number | string;
  name: string;
  review_rate?: number | null;
  hero_image?: string | null;
  region_name?: string | null;
  visited: boolean;
  like_type?: number | null;
  pinned: boolean;
}

export interface MapItemReply {
  id: number;
  /** "spot_" or "igspot_" and the id: the two kinds may share numbers. A playlist's light items come without it. */
  key?: string | null;
  type: 'standard' | 'instagram';
  name: string;
  name_eng?: string | null;
  hero_image?: string | null;
  latitude: number | string;
  longitude: number | string;
  like_type?: number | null;
  /** 0 default, 1 skipped, 2 like, 3 visited. */
  summary_status?: number | null;
  gm_place_id?: string | null;
  gm_rating?: number | null;
  ev_review_rating?: number | null;
  closed?: boolean | null;
}

/** Selected items of a saved list, split by kind; both lists are always sent. */
export interface SavedItemIds {
  spot_ids: number[];
  igspot_ids: number[];
}

export interface FixReport {
  wrong_geo: boolean;
  wrong_spot: boolean;
  closed: boolean;
  wrong_other: boolean;
  message: string;
}

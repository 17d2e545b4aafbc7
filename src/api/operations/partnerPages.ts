/*
 * Declares one GET without parameters for each partner page, together with the reply it brings.
 * The replies are assembled from three shared reference types, either in slots with fixed names or
 * in arrays. Since all slots are optional, a page has to test each one before drawing it.
 */
import { get } from '@/api/operation';

/** What the partner pages show: references to plans, playlists ("matome") and spots. Any of them may be missing. */

export interface TieUpPlanRef {
  id: number;
  /** By it a page copies the plan into the user's own. */
  ext_id: string;
  hero_image?: string | null;
  title?: string | null;
  tag?: string | null;
}

export interface TieUpPlaylistRef {
  id: number;
  hero_image?: string | null;
  title?: string | null;
  description?: string | null;
  overview?: string | null;
  bgcolor?: string | null;
  /** The tower district's page has these two in place of `title` and `hero_image`. */
  name?: string | null;
  image?: string | null;
}

/**
 * Has both `title` with `hero_image` and `name` with `image`, all optional, so only `id` can be
 * relied on.
 */
export interface TieUpSpotRef {
  id: number;
  hero_image?: string | null;
  title?: string | null;
  description?: string | null;
  name?: string | null;
  image?: string | null;
}

/**
 * `matome_gourmet` and `matome_activity` are arrays, while each area slot holds one playlist.
 */
export interface VeloraPageReply {
  plan1?: TieUpPlanRef;
  plan2?: TieUpPlanRef;
  matome_gourmet?: TieUpPlaylistRef[];
  matome_activity?: TieUpPlaylistRef[];
  matome_area_olvane?: TieUpPlaylistRef;
  matome_area_trissel?: TieUpPlaylistRef;
  matome_area_pembry?: TieUpPlaylistRef;
  velora_now_spot?: TieUpSpotRef;
  velora_now_matome?: TieUpPlaylistRef;
  yoq_spot?: TieUpSpotRef;
  yoq_matome?: TieUpPlaylistRef;
}

export interface FrulanPageReply {
  youtube_id?: string;
  /**
   * A bare id, not a `TieUpPlanRef`: no title, image or `ext_id` comes with it.
   */
  plan1_id?: number;
  plan2_id?: number;
  matome1?: TieUpPlaylistRef;
  matome2?: TieUpPlaylistRef;
  matome3?: TieUpPlaylistRef;
}

/**
 * The groups are flat, told apart by prefix: `family_`, `dinks_` or `single_`.
 */
export interface VantrelJorvePageReply {
  family_ekimae_spot?: TieUpSpotRef;
  family_caldry_spot?: TieUpSpotRef;
  family_mersk_spot?: TieUpSpotRef;
  family_vantrel_matome?: TieUpPlaylistRef;
  dinks_art_spot1?: TieUpSpotRef;
  dinks_art_spot2?: TieUpSpotRef;
  dinks_art_spot3?: TieUpSpotRef;
  dinks_art_spot4?: TieUpSpotRef;
  dinks_fennow_spot?: TieUpSpotRef;
  dinks_jorve_gourmet_matome?: TieUpPlaylistRef;
  single_sports_matome?: TieUpPlaylistRef;
  single_restaurant_matome?: TieUpPlaylistRef;
  /**
   * Only the id comes here, unlike the other spots of this reply, so it brings no title or image.
   */
  single_interview_spot1_id?: number;
  single_interview_spot2_id?: number;
}

export interface GoshuinMerovaPageReply {
  plan1?: TieUpPlanRef;
  plan2?: TieUpPlanRef;
  matome?: TieUpPlaylistRef;
}

/**
 * Both lists can be missing as well as empty; handle the two cases alike before reading a first
 * entry.
 */
export interface HanabiPageReply {
  plans?: TieUpPlanRef[];
  matomes?: TieUpPlaylistRef[];
}

export interface CorvithPageReply {
  plan1?: TieUpPlanRef;
  plan2?: TieUpPlanRef;
  plan3?: TieUpPlanRef;
  matome?: TieUpPlaylistRef;
  /**
   * A list, where the Frulan and Dravel City replies carry one `youtube_id`.
   */
  youtube_ids?: string[];
}

export interface DravelCityPageReply {
  youtube_id?: string;
  plans?: TieUpPlanRef[];
  matome?: TieUpPlaylistRef;
}

/**
 * Three pairs of spots; either half can be missing alone, such as `senpou_spot1` without
 * `senpou_spot2`.
 */
export interface TessalyPageReply {
  senpou_spot1?: TieUpSpotRef;
  senpou_spot2?: TieUpSpotRef;
  chuken_spot1?: TieUpSpotRef;
  chuken_spot2?: TieUpSpotRef;
  taisho_spot1?: TieUpSpotRef;
  taisho_spot2?: TieUpSpotRef;
  matome?: TieUpPlaylistRef;
}

/**
 * The reply type is erased at run time, so it does not check what the server sends.
 */
export const veloraOperations = {
  fetchVeloraPageData: get<() => VeloraPageReply>('/api/private/velora/page_data'),
};
export const frulanOperations = {
  fetchFrulanPageData: get<() => FrulanPageReply>('/api/private/frulan/page_data'),
};
/**
 * The path writes this name as one word, unlike `goshuin_merova` and `dravel_city`.
 */
export const vantreljorveOperations = {
  fetchVantrelJorvePageData: get<() => VantrelJorvePageReply>('/api/private/vantreljorve/page_data'),
};
export const goshuinMerovaOperations = {
  fetchGoshuinMerovaPageData: get<() => GoshuinMerovaPageReply>('/api/private/goshuin_merova/page_data'),
};
export const hanabiOperations = {
  fetchHanabiPageData: get<() => HanabiPageReply>('/api/private/hanabi/page_data'),
};
export const corvithOperations = {
  fetchCorvithPageData: get<() => CorvithPageReply>('/api/private/corvith/page_data'),
};
export const dravelCityOperations = {
  fetchDravelCityPageData: get<() => DravelCityPageReply>('/api/private/dravel_city/page_data'),
};
export const tessalyOperations = {
  fetchTessalyPageData: get<() => TessalyPageReply>('/api/private/tessaly/page_data'),
};

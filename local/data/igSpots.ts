import type { IgSpotRecord } from '@/api/operations/igSpot';
import type { IgSpotEvaluation } from '@/api/operations/shared';
import type { Point } from './geo';
import type { Post } from './instagramPosts';

/** A place that somebody found in an Instagram post. */
export interface IgSpot extends Point {
  /** Spots and Instagram spots are numbered apart: the same number can be one of each. */
  id: number;
  /** Who made it; nobody else may change it. */
  user_id: number;
  name: string;
  spot_genre_id: number | null;
  region_id: number | null;
  /** The nearest one. */
  station_id: number | null;
  post: Post;
  /** What the maker's app told of the post. It is handed on as it came. */
  sent?: Pick<IgSpotRecord, 'ig_html' | 'ig_thumbnail_url' | 'ig_author_name' | 'ig_origin_url'>;
  gm_place_id?: string | null;
  gm_place_name?: string | null;
  gm_origin_url?: string | null;
}

export const KYOTO_IG_SPOT: IgSpot = {
  id: 1,
  user_id: 2,
  name: '路地裏のだんご屋さん',
  latitude: 35.0011,
  longitude: 135.7788,
  spot_genre_id: 104,
  region_id: 26,
  station_id: 210,
  post: {
    code: 'KyoMatcha01',
    author: 'haruka_kyo',
    caption: '石畳の奥でみつけた小さなお店。朝いちばんなら並ばず入れます🍵',
    picture: 'spots/2121/1.svg',
  },
};

/** It has the number of a spot, and one playlist holds both. */
export const SHIBUYA_IG_SPOT: IgSpot = {
  id: 100,
  user_id: 101,
  name: '坂の途中のスタンド',
  latitude: 35.6562,
  longitude: 139.6949,
  spot_genre_id: 101,
  region_id: 1,
  station_id: 10,
  post: { code: 'SlopeStand1', author: 'mio.walks', caption: '朝はここの一杯から☕', picture: 'spots/2213/1.svg' },
};

/** The demo account's, with neither prefecture nor genre. */
const BARE_IG_SPOT: IgSpot = {
  id: 201,
  user_id: 1,
  name: '名前のない展望台',
  latitude: 35.2141,
  longitude: 139.0253,
  spot_genre_id: null,
  region_id: null,
  station_id: null,
  post: { code: 'NoName201', author: 'mio.walks', caption: '道に迷った先の景色⛰', picture: 'covers/2.svg' },
};

/** The friend has reviewed these two: the first in public, the second for herself. */
export const REVIEWED_IG_SPOT: IgSpot = {
  ...KYOTO_IG_SPOT,
  id: 202,
  name: '石段の上の甘味処',
  latitude: 34.9983,
  longitude: 135.7809,
  post: { code: 'Ishidan202', author: 'haruka_kyo', caption: 'のぼった先のごほうび🍡', picture: 'spots/2121/4.svg' },
};

export const PRIVATELY_REVIEWED_IG_SPOT: IgSpot = {
  ...KYOTO_IG_SPOT,
  id: 203,
  name: '川ぞいの焙煎所',
  latitude: 35.0052,
  longitude: 135.7721,
  spot_genre_id: 101,
  post: { code: 'Baisen203', author: 'haruka_kyo', caption: '豆を煎る香りがする朝☕', picture: 'spots/2213/4.svg' },
};

type FirstEvaluation = Partial<IgSpotEvaluation> & { display_order_date?: string };

const reviewOf = ({ id, post }: IgSpot, review: FirstEvaluation) => ({
  [id]: {
    visited: true,
    visited_date: '2025/4/06',
    display_order_date: '2025-04-06T06:00:00.000Z',
    review_slowly: true,
    review_photo: true,
    spot_evaluate_images: [{ id: 1, url: post.picture, mime_type: 'image/svg+xml', display_order: 1 }],
    ...review,
  },
});

/** By the spot's id: where its maker's evaluation is more than a like of today. */
export const FIRST_IG_EVALUATIONS: Record<number, FirstEvaluation> = {
  [BARE_IG_SPOT.id]: { display_order_date: '2024-01-08T06:00:00.000Z' },
  ...reviewOf(REVIEWED_IG_SPOT, { review_rate: 5, review_text: '焼きたてのみたらしが絶品。縁側の席がおすすめです。' }),
  ...reviewOf(PRIVATELY_REVIEWED_IG_SPOT, { review_rate: 3, review_text: '次は浅煎りにする。', publish: false }),
};

/** Its maker is a friend of the demo account, and wants to go to the spot of the same number too. */
const FRIENDS_IG_SPOT: IgSpot = {
  id: 6,
  user_id: 106,
  name: '高架下のお茶屋さん',
  latitude: 35.6772,
  longitude: 139.7645,
  spot_genre_id: 101,
  region_id: 1,
  station_id: 41,
  post: { code: 'ArchTeaShop', author: 'yukino.oyatsu', caption: 'できたては11時ごろ🍡', picture: 'spots/2121/1.svg' },
};

/** On the island's map. Its maker has taken it off their list again. */
export const ISLAND_IG_SPOT: IgSpot = {
  id: 470,
  user_id: 1,
  name: '峠のバス停から見える海',
  latitude: 28.3205,
  longitude: 129.2905,
  spot_genre_id: null,
  region_id: 46,
  station_id: null,
  post: {
    code: 'IslandStop1',
    author: 'mio.walks',
    caption: 'バスを一本見送ってでも見たい景色🌊',
    picture: 'spots/47000/1.svg',
  },
};

/** `twinId` is the id of a spot that the demo account has saved, so that its lists hold both of that number. */
export const firstIgSpots = (twinId: number): IgSpot[] => [
  KYOTO_IG_SPOT,
  SHIBUYA_IG_SPOT,
  {
    id: twinId,
    user_id: 1,
    name: '屋上のコーヒースタンド',
    latitude: 35.6838,
    longitude: 139.7716,
    spot_genre_id: 101,
    region_id: 1,
    station_id: 41,
    post: {
      code: 'RoofCoffee1',
      author: 'mio.walks',
      caption: 'ビルの屋上で飲む一杯。夕方の風が気持ちいい☕',
      picture: 'spots/2213/1.svg',
    },
  },
  BARE_IG_SPOT,
  REVIEWED_IG_SPOT,
  PRIVATELY_REVIEWED_IG_SPOT,
  FRIENDS_IG_SPOT,
  ISLAND_IG_SPOT,
];

import type { Point } from './geo';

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
  /** The post: its code, its author's account, its words, and its picture by the path below "/pictures/". */
  post: { code: string; author: string; caption: string; picture: string };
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
];

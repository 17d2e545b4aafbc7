import type { Point } from './geo';

/** A place that the map site knows and the app's own search doesn't. */
export interface MapSitePlace extends Point {
  name: string;
  address: string;
  /** What stands for it in the address of its page, before encoding. */
  words: string;
  /** The middle of the view, where that is not the place. */
  centre?: Point;
  /** An area has a page, but no marker on it. */
  isArea?: boolean;
}

export const MAP_SITE_PLACES: MapSitePlace[] = [
  {
    name: '喫茶 こもれび',
    address: '東京都台東区谷中３丁目８−２',
    words: '〒110-0001 東京都台東区谷中３丁目８−２ 喫茶 こもれび',
    latitude: 35.726912,
    longitude: 139.766134,
  },
  {
    name: 'Little Heron Bakery',
    address: '2 Chome-14-6 Kiyosumi, Koto City, Tokyo',
    words: 'Little Heron Bakery, 2 Chome-14-6 Kiyosumi, Koto City, Tokyo',
    latitude: 35.680621,
    longitude: 139.795483,
  },
  {
    name: 'A & B',
    address: 'Minato',
    words: 'A & B, Minato',
    latitude: 35.658034,
    longitude: 139.751599,
    centre: { latitude: 35.6612, longitude: 139.7468 },
  },
  {
    name: '鴨川の飛び石',
    address: '京都府京都市左京区下鴨宮河町',
    words: '鴨川の飛び石',
    latitude: 35.029847,
    longitude: 135.771702,
    centre: { latitude: 35.0251, longitude: 135.7623 },
  },
  {
    name: '町家ゲストハウス つばめ',
    address: '京都府京都市中京区姉大東町５４１',
    words: '〒604-8102 京都府京都市中京区姉大東町５４１ 町家ゲストハウス つばめ',
    latitude: 35.009763,
    longitude: 135.764218,
  },
  {
    name: '谷根千',
    address: '東京都文京区・台東区',
    words: '谷根千',
    latitude: 35.7236,
    longitude: 139.7641,
    isArea: true,
  },
];

/** Blanks become "+" and commas stay, as on the real site. */
const asPathPart = (words: string) => encodeURIComponent(words).replaceAll('%20', '+').replaceAll('%2C', ',');

export function mapSitePath({ words, latitude, longitude, centre = { latitude, longitude }, isArea }: MapSitePlace) {
  const data = isArea ? '!4m2!3m1!1s0x0:0x1' : `!4m6!3m5!1s0x0:0x1!8m2!3d${latitude}!4d${longitude}`;
  return `/maps/place/${asPathPart(words)}/@${centre.latitude},${centre.longitude},17z/data=${data}`;
}

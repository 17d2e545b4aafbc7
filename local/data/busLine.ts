/*
 * Builds the whole bus network once, on loading: 6 stops in the centre and 12 lines of 25 stops
 * each, 306 in all, and then 15 routes that refer to stops by id. Names and positions of the
 * suburban stops are computed, so the order of the name lists decides which stop is called what.
 * `nearestStop` searches the finished list.
 */
import { away, byDistance, distance, type Point } from './geo';
import { text, type Text } from './text';

/** The partner's bus in Siluna, a port city in Hyogo: two lines in the centre, a loop, and twelve into the suburbs. */

export interface BusStop extends Point {
  id: number;
  name: Text;
}

/**
 * The ids run from 1 without a gap, because the suburban ones go on from the length of this list.
 */
const CENTRE: BusStop[] = [
  { id: 1, name: text('港前広場', 'Harbour Square'), latitude: 34.6826, longitude: 135.1867 },
  { id: 2, name: text('赤い倉庫', 'Red Warehouse'), latitude: 34.6782, longitude: 135.1822 },
  { id: 3, name: text('海の見える丘', 'Sea View Hill'), latitude: 34.7012, longitude: 135.1897 },
  { id: 4, name: text('元町入口', 'Motomachi Entrance'), latitude: 34.6889, longitude: 135.1884 },
  { id: 5, name: text('桜川橋', 'Sakuragawa Bridge'), latitude: 34.6946, longitude: 135.1985 },
  { id: 6, name: text('臨港パーク前', 'Rinko Park'), latitude: 34.6797, longitude: 135.1779 },
];
/**
 * Index 3 is the stop with id 4, from which the suburban lines set out.
 */
const TERMINAL = CENTRE[3]!;

/**
 * Takes `泉=Izumi` apart into the Japanese and the English name. No name may contain an equals sign
 * or a comma with a space.
 */
const pairs = (list: string) => list.split(', ').map((pair) => text(...(pair.split('=') as [string, string])));

const QUARTERS = pairs(
  '西浜=Nishihama, さくら台=Sakuradai, 千鳥=Chidori, ポートヒル=Port Hill, 松風=Matsukaze, ひばりが丘=Hibarigaoka, 青谷=Aodani, ' +
    'つつじ野=Tsutsujino, 星見=Hoshimi, グリーンタウン=Green Town, 北山=Kitayama, もみじ谷=Momijidani, 泉=Izumi, 鈴蘭=Suzuran, ' +
    'かもめ台=Kamomedai, 若草=Wakakusa, サンライズ=Sunrise, 東雲=Shinonome, あけぼの=Akebono, 浜風=Hamakaze',
);
const LANDMARKS = pairs(
  '口=Gate, １丁目=1-chome, ２丁目=2-chome, 小学校前=School, 郵便局前=Post Office, 中央=Centre, 神社前=Shrine, 公園=Park, ' +
    '団地Ａ棟=Estate A, 病院（正門）=Hospital (Main Gate), 橋=Bridge, 図書館前=Library, 市場=Market, 坂上=Hilltop, ＩＣ前=Interchange',
);

/**
 * 12 times 25 makes 300 stops, just as many as 20 quarters with 15 landmarks can name. More stops
 * would need more names, or `quarter` would be undefined.
 */
const [LINES, STOPS_A_LINE] = [12, 25];

/** The lines fan out over the land, from the coast in the west round to that in the east. */
const suburbs = Array.from({ length: LINES }, (_, line) =>
  Array.from({ length: STOPS_A_LINE }, (__, place) => {
    const number = line * STOPS_A_LINE + place;
    const quarter = QUARTERS[Math.floor(number / LANDMARKS.length)]!;
    const landmark = LANDMARKS[number % LANDMARKS.length]!;
    // The lines are 0.255 apart, from -1.85 to 0.955, and the sine bends each a little so that it
    // isn't dead straight.
    const bearing = -1.85 + line * 0.255 + 0.05 * Math.sin(place / 2 + line);
    return {
      id: CENTRE.length + 1 + number,
      name: text(quarter.ja + landmark.ja, `${quarter.en} ${landmark.en}`),
      quarter,
      ...away(TERMINAL, 700 + (line % 2) * 130 + place * 260, bearing),
    };
  }),
);

export const BUS_STOPS: BusStop[] = [...CENTRE, ...suburbs.flat()];

export const BUS_ROUTES = [
  { name: text('ハーバー線', 'Harbour Line'), stops: [6, 2, 1, 4] },
  { name: text('丘めぐり線', 'Hill Line'), stops: [5, 1, 4, 3] },
  { name: text('シティループ', 'City Loop'), stops: [TERMINAL.id, ...suburbs.map((line) => line[2]!.id), TERMINAL.id] },
  ...suburbs.map((line) => {
    // A line is named after the quarter of its last stop. The first ends at number 24, in quarter
    // 1, Sakuradai, and becomes Route 4, as numbers follow the order of this list.
    const { quarter } = line.at(-1)!;
    return { name: text(`${quarter.ja}線`, `${quarter.en} Line`), stops: [TERMINAL, ...line].map(({ id }) => id) };
  }),
].map((route, index) => ({ ...route, number: text(`${index + 1}系統`, `Route ${index + 1}`) }));

/** Within a short walk, or none. */
export const nearestStop = (place: Point) =>
  BUS_STOPS.filter((stop) => distance(stop, place) < 500).sort(byDistance(place))[0];

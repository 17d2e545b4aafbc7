import { animeTitle, versus } from '../../local/pictures/assets/posters';
import { DISHES, type Drawing } from '../../local/pictures/dishes';
import { blossom, elder, frulan, palm, sparkle } from '../../local/pictures/figures';
import { portrait } from '../../local/pictures/portrait';
import { SCENES } from '../../local/pictures/scenes';
import { box, circle, faint, moved, row, shape, stroke, turned } from '../../local/pictures/shapes';
import { framed, lettering, photo, type Sheet, sheet, view } from '../../local/pictures/sheet';
import { SIGHTS } from '../../local/pictures/sights';
import * as maps from './tieUpMaps';

const face = (size: number, seed: number) => sheet(size, size, framed([0, 0, size, size], portrait(seed)));

/** A mark of 44 and a name, with a small line above it. */
const logo = (colour: string, mark: string, above: string, name: string, serif = false) =>
  sheet(
    200,
    48,
    circle(24, 24, 22, colour),
    moved(24, 24, mark),
    lettering(54, 17, above, { size: 9, fill: colour, anchor: 'start', room: 144 }),
    lettering(54, 39, name, { size: 22, fill: '#2c2b2b', anchor: 'start', room: 144, serif }),
  );

const initial = (character: string) => lettering(0, 9, character, { size: 24, serif: true });

const snapshot = (degrees: number, square: string) =>
  sheet(84, 84, turned(42, 42, degrees, box(-32, -35, 64, 70, '#fff', 2) + framed([-28, -31, 56, 52], square)));

const animeButton = (ground: string, figure: string, words: string) =>
  sheet(
    150,
    150,
    box(0, 0, 150, 150, '#fff', 18),
    box(5, 5, 140, 140, ground, 14),
    figure,
    lettering(75, 132, words, { size: 17, outline: '#d9568a' }),
  );

const brisqa = () => {
  const ink = { fill: '#295b61', anchor: 'start' } as const;
  const topics: [Drawing, string, string][] = [
    [SIGHTS.sea, '気候と服装', '冬でも15℃。夏は日ざし対策を'],
    [DISHES.tray, '島のごはん', '一度は食べたい郷土の味'],
    [SIGHTS.boat, '行き方・まわり方', '飛行機とフェリー、島のバス'],
  ];
  return sheet(
    358,
    664,
    box(0, 0, 358, 664, '#ecf5f5', 16),
    moved(14, 664, palm, 1.2),
    box(44, 24, 270, 616, '#295b61', 36),
    box(52, 32, 254, 600, '#fff', 29),
    box(149, 42, 60, 14, '#295b61', 7),
    lettering(179, 92, 'ブリスカ。', { size: 24, fill: '#295b61', serif: true }),
    framed([52, 108, 254, 230], view(SCENES.island, 'morning')),
    lettering(179, 160, '島のこと、ぜんぶ。', { size: 21, outline: '#12808a' }),
    ...topics.map(
      ([drawing, title, more], index) =>
        framed([66, 354 + index * 88, 74, 74], view(drawing, 'noon', 176), { round: 8 }) +
        lettering(150, 386 + index * 88, title, { ...ink, size: 15 }) +
        lettering(150, 406 + index * 88, more, { ...ink, size: 10, weight: 400 }),
    ),
  );
};

const dish = (drawing: Drawing, side: 1 | 2) =>
  photo(358, 200, side === 1 ? view(drawing, 'noon', 214) : `<g transform="matrix(-1 0 0 1 400 0)">${view(drawing, 'night', 4, 2)}</g>`, 248); // prettier-ignore

const bouts = (['omelette', 'ramen', 'bread'] as const).flatMap((name, bout) =>
  ([1, 2] as const).flatMap((side) => [
    [`tessaly/${name}${side}.webp`, () => dish(DISHES[name], side)],
    [`tessaly/${name}${side}-judge.webp`, () => face(72, 20 + bout * 2 + side)],
  ]),
);

// prettier-ignore
const pictures: Record<string, () => Sheet> = {
  'velora/routes.svg': maps.islandRoutes,
  'velora/olvane.svg': () => maps.districtMap('#25b5b5', [104, 24]),
  'velora/trissel.svg': () => maps.districtMap('#e08a3c', [62, 56]),
  'velora/pembry.svg': () => maps.districtMap('#4f9a4b', [34, 102]),
  'velora/velora-now.webp': () => face(32, 5),
  'velora/brisqa.webp': brisqa,
  'velora/yoq-maas.webp': () => sheet(123, 19, shape('M1 12L24 2L14 18L11 12Z', '#d9662a'), lettering(30, 16, 'YOQ MaaS', { size: 18, fill: '#2c2b2b', anchor: 'start', room: 86 })),
  'siluna/route-map.webp': maps.routeMap,
  'siluna/route-map-strip.webp': maps.routeMapStrip,
  'siluna/route-map-corner.webp': maps.routeMapCorner,
  'merova/emblem.webp': () => sheet(112, 112, row(12, (petal) => turned(56, 56, petal * 30, circle(0, -43, 12.5, '#d9b968'))), circle(56, 56, 46, '#b5322e'), stroke('M56 14a42 42 0 1 0 .01 0', '#f6e7c1', 1), lettering(56, 55, '御朱印', { size: 22, serif: true }), lettering(56, 77, 'さんぽ', { size: 15, serif: true })),
  'hanabi/map.webp': maps.fireworksMap,
  'corvith/map.webp': maps.coastCityMap,
  'corvith/cover1.webp': () => photo(100, 141, view(SIGHTS.sea, 'evening', 18)),
  'corvith/cover2.webp': () => photo(100, 141, view(SIGHTS.bath, 'noon')),
  'corvith/cover3.webp': () => photo(100, 141, view(DISHES.ice, 'noon', 150)),
  'corvith/city.webp': () => logo('#1d74a8', shape('M-14 3L-4 -12L2 -4L6 -9L14 3Z', '#fff') + stroke('M-13 10q3.25 -4 6.5 0t6.5 0t6.5 0t6.5 0', '#fff', 2.5), '海と山のあいだのまち', 'コルヴィス市'),
  'corvith/academy.webp': () => logo('#2f6b4f', initial('観'), '観光学部', 'コルヴィス大学', true),
  'dravel/street.webp': () => sheet(390, 217, framed([0, 0, 390, 217], view(SIGHTS.street, 'noon', 18), { middle: 268 }), box(26, 14, 10, 203, '#cf2f2f'), box(354, 14, 10, 203, '#cf2f2f'), shape('M16 30Q195 -14 374 30V62Q195 22 16 62Z', '#cf2f2f'), lettering(195, 34, 'ウォーベ商店街', { size: 21 })),
  'dravel/snapshot1.webp': () => snapshot(-10, view(DISHES.takoyaki, 'noon', 34)),
  'dravel/snapshot2.webp': () => snapshot(10, view(SIGHTS.museum, 'noon', 18)),
  'dravel/wobe.webp': () => logo('#cf2f2f', initial('笑'), '空港から10分', 'ウォーベ商店街'),
  'frulan/pv.webp': () => animeButton('#d8f1fb', moved(58, 100, frulan('#ffb3c9'), 0.75) + circle(112, 44, 21, '#d9568a') + shape('M105 33L124 44L105 55Z', '#fff'), 'PVを見る'),
  'frulan/tv.webp': () => animeButton('#fff4cf', animeTitle(75, 58, 30) + moved(52, 106, frulan('#8fd3f4'), 0.38) + moved(98, 106, frulan('#ffb3c9'), 0.38), '公式サイト'),
  'frulan/ground.svg': () => sheet(390, 480, box(0, 0, 390, 480, '#d8f1fb'), faint(0.7, row(30, (index) => moved(24 + ((index * 131) % 350), 20 + index * 15.5, index % 2 ? sparkle('#fff') : circle(0, 0, 12, '#fff'), 0.3 + (index % 3) * 0.14)))),
  'frulan/blue.svg': () => sheet(104, 106, moved(52, 104, frulan('#8fd3f4'))),
  'frulan/pink.svg': () => sheet(104, 106, moved(52, 104, frulan('#ffb3c9'))),
  'frulan/yellow.svg': () => sheet(104, 106, moved(52, 104, frulan('#ffe08a'))),
  'frulan/elder.svg': () => sheet(108, 122, moved(50, 118, elder)),
  'frulan/temple.webp': () => photo(100, 141, view(SIGHTS.temple, 'morning')),
  'frulan/cape.webp': () => photo(100, 141, moved(-150, -80, view(SCENES.seasideTown, 'noon'), 1.25)),
  'tessaly/versus.webp': () => sheet(112, 88, moved(56, 44, row(3, (turn) => turned(0, 0, turn * 30, sparkle('#ff7a1a'))), 2.2), moved(56, 44, versus)),
  'tessaly/newspaper.webp': () => logo('#2c2b2b', initial('週'), 'まちの話題を、毎週金曜に', '週刊きたまち', true),
  'tessaly/school.webp': () => logo('#174a90', moved(0, 1, blossom('#fff', '#174a90'), 0.7), '審査協力', '若葉ヶ丘高等学校', true),
  ...Object.fromEntries(bouts),
  'ruvan/picnic.webp': () => photo(390, 200, view(SCENES.picnic, 'noon'), 280),
};

export const tieUpPictures = Object.fromEntries(
  Object.entries(pictures).map(([path, draw]) => [`tie-up/${path}`, draw]),
);

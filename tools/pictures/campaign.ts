import { coupon } from '../../local/pictures/assets/campaign';
import { INK, mockScreen, written } from '../../local/pictures/mockScreens';
import { at, box, circle, faint, moved, oval, row, shape, stroke, turned } from '../../local/pictures/shapes';
import { lettering, type Sheet, sheet } from '../../local/pictures/sheet';

const CORAL = '#ff6b52';

/** Its fingertip is at the origin. */
const hand =
  faint(0.45, circle(0, 2, 13, '#fff')) +
  turned(0, 0, -20, box(-5, 0, 10, 34, '#f5cfae', 5) + box(-7, 18, 32, 28, '#f5cfae', 10) + stroke('M-4 36L-14 26', '#f5cfae', 9) + box(-3, 44, 26, 9, '#4f6fb8', 2)); // prettier-ignore

const arrow = stroke('M8 2V45M2 38L8 46L14 38', CORAL, 3);

const couponButton = (width: number, round = 0) =>
  box(0, 0, width, 44, CORAL, round) +
  lettering(width / 2, 21, 'クーポンを使う', { size: 13 }) +
  lettering(width / 2, 35, '店員さんに見せながらタップ', { size: 8, weight: 500 });

/** The coupon's form on a phone. */
// prettier-ignore
const usage = () =>
  sheet(390, 384, moved(95, 4,
    box(0, 0, 200, 372, INK, 26) + box(8, 8, 184, 356, '#fff', 19) + box(76, 14, 48, 8, INK, 4) +
    stroke('M20 36l8 8M28 36l-8 8', '#777', 1.5) + lettering(100, 44, 'ベルモア食堂', { size: 11, fill: INK }) +
    moved(16, 58, coupon().content, 168 / 358) + written(16, 160, 'お会計のときに、ドリンク1杯無料', 9) +
    lettering(100, 232, '店員さんに見せながら', { size: 9, fill: INK }) + lettering(100, 246, '「クーポンを使う」をタップしてください', { size: 9, fill: INK }) +
    moved(94, 258, arrow, 0.75) + moved(8, 304, couponButton(184)) + moved(166, 318, hand, 1.15)));

// prettier-ignore
const stamp = () =>
  sheet(70, 70, circle(35, 35, 34, '#e0333f'), circle(35, 35, 31, '#fff'), circle(35, 35, 29, '#e0333f'), circle(35, 35, 28, '#fff'),
    turned(35, 35, -14, lettering(0, -13, 'BELMOR', { size: 8, fill: '#e0333f' }) + lettering(0, 6, '使用済', { size: 16, fill: '#e0333f', weight: 900 }) + lettering(0, 19, '★★★', { size: 8, fill: '#e0333f' })));

/** From the side. They differ in length, height, colour and where their doors are. */
function vehicle(length: number, height: number, colour: string, doors: number[], nose = 4) {
  const panes = Math.floor((length - nose - 8) / 15);
  // prettier-ignore
  return sheet(163, 64, moved((163 - length) / 2, 54,
    oval(length / 2, 6, length / 2 + 3, 2.5, 'rgba(0,0,0,.15)') +
    shape(`M0 0V${5 - height}q0 -5 5 -5H${length - nose - 4}q4 0 5 4L${length} -15V0Z`, '#e9edf0') + box(0, -14, length, 14, colour, 2) +
    row(panes, (pane) => box(5 + pane * 15, 5 - height, 12.5, height - 22, '#6fb4d0', 2)) +
    doors.map((x) => box(x - 1, 3 - height, 15, height - 4, '#e9edf0') + box(x, 5 - height, 6, height - 8, '#4a8aa6', 1) + box(x + 7, 5 - height, 6, height - 8, '#4a8aa6', 1)).join('') +
    circle(length - 3, -8, 2.2, '#ffe08a') + at([[length * 0.2, 0], [length * 0.74, 0]], circle(0, 0, 7, '#33343d') + circle(0, 0, 3, '#d7dae0'))));
}

const airline = '#1f3f8f';

// prettier-ignore
const PICTURES: Record<string, () => Sheet> = {
  'coupon-usage.png': usage,
  'coupon-used-badge-belmor2023.png': stamp,
  'use-coupon2.png': () => sheet(223, 80, moved(16, 4, couponButton(191, 10)), moved(176, 24, hand)),
  'use-coupon3.png': () => sheet(16, 48, arrow),
  'keltobus_big.png': () => vehicle(156, 46, '#25b5b5', [65, 133]),
  'keltobus_medium.png': () => vehicle(126, 43, '#1267ff', [50, 104]),
  'keltobus_small.png': () => vehicle(98, 39, '#f0a83c', [50], 8),
  'keltobus_wagon.png': () => vehicle(74, 32, '#bd3c3c', [], 12),
  'yoqmaas1.png': () => mockScreen(437, 'YOQ MaaS 経路検索', airline, [
    ['field', '出発', 'ヴェローラ空港'], ['field', '到着', 'トリセル港'], ['field', '日時', '7月20日 10:30 出発'], ['button', '経路を検索', '', true],
    ['heading', '検索結果'], ['choice', '10:45 → 11:40　ケルトバス', '¥1,100', true], ['choice', '11:15 → 12:12　ケルトバス', '¥1,100'],
  ]),
  'yoqmaas2.png': () => mockScreen(360, 'YOQ MaaS 経路の詳細', airline, [
    ['heading', 'ヴェローラ空港 → トリセル港'], ['text', '10:45 発　ケルトバス', '55分'], ['heading', 'この経路で使えるチケット'],
    ['choice', '路線バス乗り放題 1日券', '¥2,100', true], ['choice', '路線バス乗り放題 2日券', '¥3,150'], ['button', 'チケットを購入する', '', true],
  ]),
};

export const inCampaignFolder = (pictures: typeof PICTURES) =>
  Object.fromEntries(Object.entries(pictures).map(([name, draw]) => [`campaign/${name}`, draw]));

export const campaignPictures = inCampaignFolder(PICTURES);

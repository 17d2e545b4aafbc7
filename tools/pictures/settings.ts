import { home as en } from '@/i18n/en/home';
import { home as ja } from '@/i18n/ja/home';
import { home as ko } from '@/i18n/ko/home';
import { home as zhHans } from '@/i18n/zh-Hans/home';
import { home as zhHant } from '@/i18n/zh-Hant/home';
import { Color } from '@/theme/colors';
import { portrait } from '../../local/pictures/portrait';
import { at, box, circle, faint, moved, oval, shape, stroke } from '../../local/pictures/shapes';
import { framed, lettering, type Sheet, sheet } from '../../local/pictures/sheet';

/** The signs of the quick guide's rows, as lines in a square of 16. */
const SIGNS = {
  pin: 'M8 15C4 10.5 3 8.5 3 6a5 5 0 0 1 10 0c0 2.5-1 4.5-5 9ZM8 5.5v1',
  lens: 'M7 12A5 5 0 1 0 7 2a5 5 0 0 0 0 10ZM11 11l4 4',
  cards: 'M2 6h12v8H2ZM3.5 3.5h9M5 1h6',
  book: 'M8 4Q5 2 1 2.5V13q4-.5 7 1.5 3-2 7-1.5V2.5Q11 2 8 4ZM8 4v10',
  pen: 'M2 14l1-4 8-8 3 3-8 8ZM9.5 3.5l3 3',
  steps: 'M4.5 8C1 8 2 1 4.5 1S8 8 4.5 8ZM4.5 11v.5M11.5 11C8 11 9 4 11.5 4s3.5 7 0 7ZM11.5 14v.5',
};

/** The quick guide in small, with the app's own words. */
function quickGuide(words: Partial<typeof ja.quickGuideModal>): Sheet {
  const heading = (y: number, text = '') =>
    lettering(16, y, text.replace(/^\S+ /u, ''), { size: 11, fill: Color.GREY_700, anchor: 'start' });
  const entry = (y: number, sign: string, colour: string, text = '') =>
    box(14, y, 237, 34, '#fff', 11) +
    moved(25, y + 9, stroke(sign, colour, 1.5)) +
    lettering(138, y + 21, text, { size: 12, fill: colour, room: 190 }) +
    stroke(`M235 ${y + 12}l5 5-5 5`, colour, 1.5);
  return sheet(
    265,
    354,
    // Flat colours: a gradient would make the file five times as large.
    box(0, 0, 265, 354, '#FFF0BD', 14),
    shape('M0 14Q0 0 14 0H190Q150 130 0 150Z', '#FFE1DA'),
    shape('M265 340Q265 354 251 354H60Q110 230 265 200Z', '#E6F5B4'),
    stroke('M241 13l9 9m0-9l-9 9', Color.GREY_800, 1.4),
    heading(36, words.findSpots),
    entry(44, SIGNS.pin, Color.NAPLES_YELLOW_500, words.findSpotsNearBy),
    entry(84, SIGNS.lens, Color.ORIENTAL_BLUE_500, words.searchByArea),
    entry(124, SIGNS.cards, Color.CORAL_400, words.swipe),
    entry(164, SIGNS.book, Color.YELLOW_GREEN_700, words.discoverByMatome),
    heading(224, words.plan),
    entry(232, SIGNS.pen, Color.ORIENTAL_BLUE_500, words.createPlan),
    heading(292, words.memories),
    entry(300, SIGNS.steps, Color.NAPLES_YELLOW_500, words.visitedReview),
  );
}

const round = (size: number, square: string) =>
  sheet(size, size, framed([0, 0, size, size], square, { round: size / 2 }));

const sparkle = (colour: string) => shape('M0-6Q1-1 6 0 1 1 0 6-1 1-6 0-1-1 0-6Z', colour);

const rose = () =>
  sheet(
    80,
    80,
    circle(40, 40, 40, Color.CORAL_25),
    stroke('M40 42Q38 58 41 72', '#5d9a58', 3),
    shape('M40 62Q26 62 21 51 35 49 40 62ZM40 57Q53 58 59 47 45 44 40 57Z', '#6fb069'),
    shape('M28 17Q33 9 40 12 48 9 52 17L49 32H31Z', '#c9323f'),
    oval(40, 18, 8, 4.5, '#ef6a70'),
    stroke('M36 18q4-3 8 0-3 2.5-5 .5', '#b02634', 1.3),
    shape('M56 18Q58 44 40 45 30 44 31 34 39 20 56 18Z', '#dc414d'),
    shape('M24 18Q22 44 40 45 49 44 49 37 42 21 24 18Z', '#ef5f66'),
  );

const pencil = () =>
  sheet(
    72,
    72,
    circle(36, 36, 36, Color.NAPLES_YELLOW_25),
    `<g transform="rotate(42 36 34)">${
      box(29, 6, 14, 12, Color.CORAL_300, 4) +
      box(29, 17, 14, 30, Color.NAPLES_YELLOW_400) +
      box(38.5, 17, 4.5, 30, Color.NAPLES_YELLOW_600) +
      box(29, 14, 14, 4, Color.GREY_400) +
      shape('M29 47h14l-7 14Z', '#f3d3ac') +
      shape('M33.5 56h5L36 61Z', Color.GREY_800)
    }</g>`,
    stroke('M22 58q5-5 9-1t9-1 9 0', Color.CORAL_400, 2),
  );

/** A chart of somebody's tastes. */
const pentagon = () =>
  sheet(
    64,
    64,
    shape('M32 4L61 25 50 59H14L3 25Z', Color.ORIENTAL_BLUE_25),
    stroke(
      'M32 34V4M32 34L61 25M32 34L50 59M32 34L14 59M32 34L3 25M32 19L46.5 29.5 41 46.5H23L17.5 29.5Z',
      '#fff',
      1.2,
    ),
    faint(0.75, shape('M32 10L49 29 46 53 24 45 10 27Z', Color.CORAL_300)),
    at([[32, 10], [49, 29], [46, 53], [24, 45], [10, 27]], circle(0, 0, 2.6, Color.CORAL_600)), // prettier-ignore
  );

const bell = () =>
  sheet(
    100,
    100,
    box(0, 0, 100, 100, Color.CORAL_25),
    circle(50, 71, 6, Color.CORAL_600),
    circle(50, 27, 4, Color.CORAL_400),
    shape('M28 69Q26 65 30 62 34 58 34 46a16 17 0 0 1 32 0q0 12 4 16 4 3 2 7Z', Color.CORAL_400),
    stroke('M40 47q0-8 6-11', '#fff', 2.5),
    at([[78, 28], [22, 36, 0.7]], sparkle(Color.NAPLES_YELLOW_300)), // prettier-ignore
  );

const man =
  box(0, 0, 400, 400, '#c9e4f2') +
  oval(200, 400, 140, 98, '#4f6fb8') +
  shape('M172 240H228V306Q200 332 172 306Z', '#efc39d') +
  at(
    [
      [120, 198],
      [280, 198],
    ],
    circle(0, 0, 15, '#efc39d'),
  ) + // prettier-ignore
  circle(200, 190, 80, '#efc39d') +
  shape(
    'M118 184Q100 92 186 88 220 72 250 96 298 110 282 184 268 160 264 138 200 160 140 138 132 162 118 184Z',
    '#2f2a33',
  ) +
  at(
    [
      [168, 196],
      [232, 196],
    ],
    circle(0, 0, 7, '#33272b') + stroke('M-13-20h26', '#2f2a33', 6),
  ) + // prettier-ignore
  stroke('M180 230Q200 248 220 230', '#a5493f', 5);

const headphones =
  stroke('M104 190Q100 76 200 76T296 190', '#3a3f55', 14) +
  at([[88, 160], [280, 160]], box(0, 0, 32, 68, Color.CORAL_400, 16)); // prettier-ignore

export const settingsPictures: Record<string, () => Sheet> = {
  'quick-guide.png': () => quickGuide(ja.quickGuideModal),
  'quick-guide_en.png': () => quickGuide(en.quickGuideModal),
  'quick-guide_ko.png': () => quickGuide(ko.quickGuideModal),
  'quick-guide_cn.png': () => quickGuide(zhHans.quickGuideModal),
  'quick-guide_tw.png': () => quickGuide(zhHant.quickGuideModal),
  'vessa.png': () => round(100, portrait(5) + headphones),
  'rose.png': rose,
  'notification_dummy.png': bell,
  'attributes/pencil.png': pencil,
  'attributes/pentagon.png': pentagon,
  'female.png': () => round(64, portrait(9).replace(/^<rect[^>]*>/, box(0, 0, 400, 400, Color.CORAL_25))),
  'male.png': () => round(64, man),
};

import { MORNING_TRAINS } from '@/screens/campaign/VantrelJorve/single/morningTrains';
import { ACTIVITIES } from '../../local/pictures/assets/district';
import { LESSONS } from '../../local/pictures/district';
import { INK } from '../../local/pictures/mockScreens';
import { portrait } from '../../local/pictures/portrait';
import { SCENES } from '../../local/pictures/scenes';
import { box, circle, moved, row, shape, stroke } from '../../local/pictures/shapes';
import { lettering, photo, sheet, view } from '../../local/pictures/sheet';
import { SIGHTS } from '../../local/pictures/sights';
import { inCampaignFolder } from './campaign';

const GOLD = '#b7a372';
const serif = { fill: INK, serif: true };

/** A line's stations from top to bottom, each with its schools. */
const schools = (title: string, colour: string, stops: [station: string, schools: string][]) => () =>
  sheet(
    390,
    270,
    box(0, 0, 390, 270, '#fff') + box(0, 0, 390, 40, colour),
    lettering(195, 26, `${title}沿いの学校`, { size: 16, serif: true, room: 360 }),
    stroke(`M30 68V${68 + (stops.length - 1) * 43}`, colour, 5),
    ...stops.map(([station, names], index) =>
      moved(
        30,
        68 + index * 43,
        circle(0, 0, 9, colour) +
          circle(0, 0, 5.5, '#fff') +
          lettering(18, 5, station, { ...serif, size: 13, anchor: 'start', room: 76 }) +
          lettering(102, 5, names, { ...serif, size: 12, weight: 500, anchor: 'start', room: 246 }),
      ),
    ),
  );

// prettier-ignore
const graph = () =>
  sheet(159, 152, stroke('M2 130H157', '#8b9099', 1), ...MORNING_TRAINS.map(({ line, color, count }, index) =>
    moved(28 + index * 51.5, 130, box(-17, -count * 2.8, 34, count * 2.8, color) + lettering(0, -count * 2.8 - 6, `${count}本`, { ...serif, size: 13 }) + lettering(0, 16, line, { ...serif, size: 11 }))));

// prettier-ignore
const logo = () =>
  sheet(105, 57, stroke('M28 14q8 -10 16 0t16 0t16 0', GOLD, 2), lettering(52.5, 40, 'JORVE', { size: 24, fill: '#2b3550', serif: true }), lettering(52.5, 53, 'ジョルヴ', { size: 8, fill: '#8e7842', serif: true }));

// prettier-ignore
export const districtPictures = inCampaignFolder({
  ...Object.fromEntries(Object.entries(LESSONS).map(([name, drawing]) => [`lessons/${name}.svg`, () => sheet(44, 44, drawing)])),
  'castry-riverside-marushe.jpg': () => ACTIVITIES.marche(120, 190),
  'castry-riverside-front.jpg': () => ACTIVITIES.canoe(120, 190),
  'castry-riverside-camp.jpg': () => ACTIVITIES.camp(120, 190),
  'castry-access-to-siluna.jpg': () => photo(100, 100, view(SCENES.harbour, 'noon')),
  'castry-access-to-kyoto.jpg': () => photo(100, 100, view(SIGHTS.temple, 'evening')),
  'castry-school-silunasen.png': schools('キャストリシルナ線・今津線・甲陽線', '#0D6FB8', [
    ['ジョルヴ', 'ジョルヴ小学校／フェノウ中学校'], ['松風台', '松風台学園 初等部・中等部'], ['桜堤', 'さくらづつみ国際小学校'], ['星見ヶ丘', '星見ヶ丘女学院 中学校・高等学校'], ['シルナ三宮', 'シルナ海星館高等学校／シルナ港大学'],
  ]),
  'castry-school-takarazuka.png': schools('キャストリ宝塚線', '#EE7700', [
    ['ジョルヴ', 'ジョルヴ小学校／フェノウ中学校'], ['若草野', '若草野学園 幼稚園・小学校'], ['ドラヴェル', 'ドラヴェル教育大学附属小学校'], ['ウォーベ', 'ウォーベ学院 中学校・高等学校'], ['すみれ坂', 'すみれ坂音楽高等学校'],
  ]),
  'castry-school-kyoto.png': schools('キャストリ京都線', '#23AC38', [
    ['ジョルヴ', 'ジョルヴ小学校／フェノウ中学校'], ['アストビー', 'アストビー学院小学校'], ['レリン', 'レリン理科大学附属 中学校・高等学校'], ['竹の里', '竹の里学舎 初等部・中等部'], ['京都河原町', 'みやこ文華 中学校・高等学校'],
  ]),
  'castry-school-tanimachi.png': schools('Osaka Metro 谷町線', '#AA1B86', [
    ['東梅田', 'なにわ未来インターナショナルスクール'], ['天満橋', '水都学館小学校'], ['谷町四丁目', '城見坂学園 中学校・高等学校'], ['谷町六丁目', 'からほり芸術高等学校'], ['天王寺', '夕映学院 小学校・中学校'],
  ]),
  'umeda-tsukin-graph.png': graph,
  'jorve-logo.png': logo,
  'zoom.png': () => sheet(24, 24, circle(12, 12, 12, 'rgba(0,0,0,.55)'), stroke('M15 15l3.5 3.500M8.5 11h5M11 8.500v5M6 11a5 5 0 1 0 10 0a5 5 0 1 0 -10 0', '#fff', 1.4)),
  'jorve-access-line.png': () => sheet(200, 2, box(0, 0, 200, 2, '#62ad79')),
  'castry-overview-separator.png': () => sheet(1200, 8, row(100, (index) => shape(`M${index * 12} 4l6 -3l6 3l-6 3z`, GOLD))),
  'interview-line.png': () => sheet(900, 4, row(150, (index) => circle(2 + index * 6, 2, 1.2, '#5c7abf'))),
  'cross.svg': () => sheet(14, 14, stroke('M1 1L13 13M13 1L1 13', '#8b9099', 1)),
  'food-writer.svg': () => photo(64, 64, portrait(14)),
  'skyline.svg': () => sheet(390, 90, box(0, 74, 390, 16, '#fff'), row(20, (index) => box(index * 20, 66 - ((index * 37) % 50), 17, 70, '#fff'))),
});

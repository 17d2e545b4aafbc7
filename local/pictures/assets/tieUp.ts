/*
 * Gathers the pictures of the campaigns run with partners, by file name. The rows of `CAMPAIGNS`
 * become cards and key visuals through the shared posters, so a further language needs just a row
 * with its title and file names. Pictures that fit no row, such as the staff banners, the photo
 * collage and the how-to for the timetable, are written out in the table at the end. Nothing is
 * drawn until one of the table's functions is called.
 */
import { DISHES } from '../dishes';
import { elder, frulan } from '../figures';
import { portrait } from '../portrait';
import { SCENES } from '../scenes';
import { box, moved, turned } from '../shapes';
import { framed, lettering, photo, type Sheet, sheet, view } from '../sheet';
import { SIGHTS } from '../sights';
import { animeTitle, campaignCard, discs, foodBattle, keyVisual, POSTERS, type Title } from './posters';
import { timetableHowTo } from './timetableHowTo';

/**
 * The poster has to be a key of `POSTERS`, so a misspelt one fails the type check. The last part
 * is left out where a campaign has no key visual of the common kind: `tessaly` and `frulan` have
 * only their card here, and their top pictures are entries of the table below.
 */
type Row = [poster: keyof typeof POSTERS, title: Title, card: string, keyVisual?: [file: string, height: number]];

/** One row for each language that a campaign has pictures in. Key visuals are 390 wide. */
// prettier-ignore
const CAMPAIGNS: Row[] = [
  ['velora', ['鹿児島・ヴェローラ', '車がなくても', '島旅へ行こう'], 'velora-campaign-card_ja.png', ['velora-header_ja.jpg', 412]],
  ['velora', ['Velora, Kagoshima', 'An island trip,', 'no car needed'], 'velora-campaign-card_en.png', ['velora-header_en.jpg', 412]],
  ['siluna', ['兵庫・シルナ', 'バスで行こう！', '港の街めぐり'], 'zudorovoriz-campaign-card_ja.png', ['zudorovoriz-header_ja.png', 401]],
  ['siluna', ['Siluna, Hyogo', 'See the port', 'city by bus'], 'zudorovoriz-campaign-card_en.png', ['zudorovoriz-header_en.png', 401]],
  ['zendra', ['東京・ゼンドラ', '水と緑の街で', '一日あそぼう'], 'zendra/Zendra_Campaign_List_ja.png', ['zendra/Zendra_Main_Image_ja.png', 412]],
  ['zendra', ['Zendra, Tokyo', 'A whole day', 'by the water'], 'zendra/Zendra_Campaign_List_en.png', ['zendra/Zendra_Main_Image_en.png', 412]],
  ['zendra', ['도쿄 젠드라', '물과 초록의', '도시에서 하루'], 'zendra/Zendra_Campaign_List_ko.png', ['zendra/Zendra_Main_Image_ko.png', 412]],
  ['zendra', ['东京 Zendra', '在水与绿之城', '畅玩一整天'], 'zendra/Zendra_Campaign_List_zh-CN.png', ['zendra/Zendra_Main_Image_zh-CN.png', 412]],
  ['zendra', ['東京 Zendra', '在水與綠之城', '暢玩一整天'], 'zendra/Zendra_Campaign_List_zh-TW.png', ['zendra/Zendra_Main_Image_zh-TW.png', 412]],
  ['merova', ['巡礼のまち メロヴァ', '御朱印と歩く', '古都さんぽ'], 'merova-campaign-card_ja.jpg', ['merova-header_ja.jpg', 401]],
  ['merova', ['Merova, town of pilgrims', 'The Goshuin', 'Temple Walk'], 'merova-campaign-card_en.jpg', ['merova-header_en.jpg', 401]],
  ['hanabi', ['全国花火大会ガイド', '夏の夜空に', '会いにいく'], 'hanabi-campaign-card_ja.jpg', ['hanabi-header_ja.jpg', 390]],
  ['hanabi', ['Festivals all over Japan', 'A Summer of', 'Fireworks'], 'hanabi-campaign-card_en.jpg', ['hanabi-header_en.jpg', 390]],
  ['dravel', ['大阪・ドラヴェル市', 'ウォーベ商店街', 'スタンプラリー'], 'dravel/dravel_campaign_list_ja.png', ['dravel-main-image-ja.jpg', 412]],
  ['dravel', ['Dravel City, Osaka', 'Wobe Street', 'Stamp Rally'], 'dravel/dravel_campaign_list_en.png', ['dravel-main-image-en.jpg', 412]],
  ['corvith', ['大阪・コルヴィス市', '海と山のまち', '魅力発掘！'], 'corvith/campaign-card.jpg', ['corvith/top.jpg', 412]],
  ['frulan', ['TVアニメ『Frulan』', 'フルランと巡る', '海辺の町'], 'frulan/campaign-card.jpg'],
  ['tessaly', ['アストビー VS レリン', 'グルメ', '三番勝負！'], 'tessaly-campaign-card_ja.jpg'],
  ['selvaro', ['セルヴァロ県 旅行計画サイト', '選ぶだけで', '旅ができる'], 'selvaro/campaign-card.jpg'],
  ['selvaro', ['Selvaro trip planner', 'Pick spots,', 'get a trip'], 'selvaro/campaign-card_en.jpg'],
  ['belmor', ['ベルモア大学前商店街', '友だちと使える', 'お得なクーポン'], 'belmor-campaign-card_ja.png'],
  ['dunmere', ['東京・ダンミア', 'ダンミー', 'クーポン'], 'dunmere-campaign-card.png'],
];

/**
 * Each row gives one or two pairs of file name and function. The first `velora` row gives its card
 * and a key visual 412 high, both with the same title; the `frulan` row gives only a card, because
 * the empty list adds nothing.
 */
const campaigns = CAMPAIGNS.flatMap(([poster, title, card, page]) => [
  [card, () => campaignCard(POSTERS[poster], title)],
  ...(page ? [[page[0], () => keyVisual(POSTERS[poster], page[1], title)]] : []),
]);

/** Two faces beside two lines, above the picks of those who know the island. */
const recommenders = (ground: string, ink: string, faces: number[], [first, second]: string[]) =>
  sheet(
    358,
    103,
    box(0, 0, 358, 103, ground),
    ...faces.map((face, index) => framed([16 + index * 62, 17, 70, 70], portrait(face), { round: 35 })),
    lettering(254, 42, first!, { size: 12, fill: ink }),
    lettering(254, 72, second!, { size: 24, fill: ink, room: 180 }),
  );

/**
 * A photo print centred on x and y and tilted about that point. The print is 168 by 132 and the
 * picture 156 by 108, which leaves a white border of 6 at the top and sides and a wider one of 18
 * at the bottom.
 */
const snapshot = (x: number, y: number, degrees: number, square: string) =>
  turned(x, y, degrees, box(-84, -66, 168, 132, '#fff', 3) + framed([-78, -60, 156, 108], square));

/**
 * The pairs made from the rows come first, so an entry written out below would replace one of the
 * same name. `foodBattle`, `discs` and `timetableHowTo` need no arguments and stand here uncalled.
 * The three night pictures share scene, hour and hue and differ only in the last number given to
 * `view`. In "frulan/top.jpg" the scene starts at 238 while the plain sky reaches 240: the overlap
 * of 2 keeps a gap from showing between them. In "frulan/photos.jpg" the figure comes last, so
 * that it stands in front of the prints.
 */
export const tieUpAssets: Record<string, () => Sheet> = {
  ...Object.fromEntries(campaigns),
  'velora-velora-now.png': () => recommenders('#b4e3e3', '#1d4f55', [4, 5], ['島暮らしのふたりが選ぶ', 'VELORA NOW']),
  'velora-yoq-staff.png': () => recommenders('#fcdfc5', '#8a4416', [2, 7], ['島のみなさんに聞きました', 'YOQ 編集部']),
  'zudorovoriz-howtouse_bus_timetable.png': timetableHowTo,
  'tessaly-header_ja.jpg': foodBattle,
  'hanabi/night1.svg': () => photo(400, 400, view(SCENES.fireworks, 'night', 226, 11)),
  'hanabi/night2.svg': () => photo(400, 400, view(SCENES.fireworks, 'night', 226, 12)),
  'hanabi/night3.svg': () => photo(400, 400, view(SCENES.fireworks, 'night', 226, 15)),
  'frulan/top.jpg': () =>
    sheet(
      390,
      628,
      box(0, 0, 390, 240, '#7cc4ec'),
      framed([0, 238, 390, 390], POSTERS.frulan.scene()),
      animeTitle(195, 186, 84),
      lettering(195, 236, 'フルランと巡る、海辺の町', { size: 23, outline: '#3a86c0' }),
      lettering(195, 270, '潮見ヶ浦・白波岬', { size: 16, outline: '#3a86c0' }),
    ),
  'frulan/photos.jpg': () =>
    sheet(
      390,
      309,
      box(0, 0, 390, 309, '#ffe3ec'),
      snapshot(104, 82, -5, view(SIGHTS.temple, 'morning')),
      snapshot(288, 86, 4, view(SCENES.seasideTown, 'evening')),
      snapshot(106, 224, 3, view(DISHES.sushi, 'noon')),
      snapshot(286, 228, -4, view(SIGHTS.sea, 'noon', 338)),
      moved(196, 182, frulan('#8fd3f4'), 0.55),
    ),
  'frulan-bddvd/top.png': () =>
    sheet(
      390,
      272,
      framed([0, 0, 390, 272], POSTERS.frulan.scene(), { middle: 262 }),
      moved(40, 262, elder, 0.6),
      animeTitle(195, 112, 52),
    ),
  'frulan-bddvd/banner.jpg': discs,
};

import type { GenreKey } from './genres';
import type { AreaRow } from './places';

export const PartnerArea = {
  siluna: 301,
  merova: 302,
  frulan: 303,
  corvith: 304,
  dravel: 305,
  tessaly: 306,
  belmor: 307,
  jorve: 308,
  /** The app knows the island by this id. */
  velora: 470,
};

type Row = [
  id: number,
  regionId: number,
  ja: string,
  en: string,
  has: GenreKey[],
  places: AreaRow[],
  hasTrains?: boolean,
];

/** The towns of the partner pages. Each of their places has one spot of every genre that the row names. */
// prettier-ignore
export const PARTNER_AREAS: Row[] = [
  [PartnerArea.siluna, 28, 'シルナ', 'Siluna', ['view', 'museum', 'cafe', 'bakery', 'seafood', 'chinese', 'garden'], [
    ['シルナ港', 'Siluna Port', 34.6852, 135.1822, 'シルナ市港町', 'Minatomachi, Siluna'],
    ['シルナ中央', 'Siluna-Chuo', 34.6925, 135.1862, 'シルナ市中央', 'Chuo, Siluna'],
    ['海の見える丘', 'Sea View Hill', 34.7016, 135.1893, 'シルナ市山手', 'Yamate, Siluna'],
    ['桜川', 'Sakuragawa', 34.6992, 135.1996, 'シルナ市桜川', 'Sakuragawa, Siluna'],
    ['臨港パーク', 'Rinko Park', 34.6815, 135.1738, 'シルナ市臨港', 'Rinko, Siluna'],
  ]],
  [PartnerArea.merova, 29, 'メロヴァ', 'Merova', ['temple', 'shrine', 'soba', 'garden', 'wagashi', 'view'], [
    ['メロヴァ', 'Merova', 34.5132, 135.8473, 'メロヴァ市旧市街', 'Old Town, Merova'],
    ['山の手', 'Yamanote', 34.5296, 135.8861, 'メロヴァ市山の手', 'Yamanote, Merova'],
  ]],
  [PartnerArea.frulan, 22, '潮見ヶ浦・白波岬', 'Shiomigaura & Cape Shiranami', ['temple', 'beach', 'seafood', 'wagashi', 'shopping', 'cafe', 'view'], [
    ['潮見ヶ浦', 'Shiomigaura', 34.9655, 139.0832, '潮見ヶ浦町本町', 'Honcho, Shiomigaura'],
    ['白波岬', 'Cape Shiranami', 34.9151, 139.1142, '潮見ヶ浦町白波', 'Shiranami, Shiomigaura'],
  ]],
  [PartnerArea.corvith, 27, 'コルヴィス', 'Corvith', ['beach', 'seafood', 'cafe', 'nature', 'sweets', 'onsen'], [
    ['コルヴィス', 'Corvith', 34.3522, 135.2555, 'コルヴィス市浜手', 'Hamate, Corvith'],
    ['コルヴィス高原', 'Corvith Heights', 34.3251, 135.2742, 'コルヴィス市山手', 'Yamate, Corvith'],
  ]],
  [PartnerArea.dravel, 27, 'ドラヴェル・ウォーベ', 'Dravel & Wobe', ['museum', 'takoyaki', 'kissaten', 'shopping', 'bakery', 'izakaya', 'garden'], [
    ['ドラヴェル', 'Dravel', 34.8214, 135.4256, 'ドラヴェル市栄町', 'Sakaemachi, Dravel'],
    ['ウォーベ', 'Wobe', 34.8085, 135.4452, 'ドラヴェル市ウォーベ', 'Wobe, Dravel'],
  ]],
  [PartnerArea.tessaly, 27, 'アストビー・レリン', 'Astby & Rellin', ['omelette', 'ramen', 'bakery'], [
    ['アストビー', 'Astby', 34.8152, 135.5628, 'アストビー市駅前', 'Ekimae, Astby'],
    ['レリン', 'Rellin', 34.8514, 135.6176, 'レリン市本町', 'Honmachi, Rellin'],
  ]],
  // Along the roads of the island's bus: four places in the north, four around the port, three in the south.
  [PartnerArea.velora, 46, 'ヴェローラ', 'Velora', ['beach', 'cafe', 'seafood', 'boat', 'nature', 'washoku', 'view', 'ice', 'izakaya', 'shopping'], [
    ['ヴェローラ空港', 'Velora Airport', 28.434, 129.7, 'オルヴェイン町和野', 'Wano, Olvane'],
    ['オルヴェイン', 'Olvane', 28.47, 129.692, 'オルヴェイン町白浜', 'Shirahama, Olvane'],
    ['朝凪', 'Asanagi', 28.432, 129.68, 'オルヴェイン町朝凪', 'Asanagi, Olvane'],
    ['月見浜', 'Tsukimihama', 28.412, 129.612, 'オルヴェイン町月見', 'Tsukimi, Olvane'],
    ['青葉', 'Aoba', 28.392, 129.545, 'トリセル市青葉', 'Aoba, Trissel'],
    ['トリセル港', 'Trissel Port', 28.378, 129.495, 'トリセル市港町', 'Minatomachi, Trissel'],
    ['トリセル', 'Trissel', 28.35, 129.475, 'トリセル市本町', 'Honmachi, Trissel'],
    ['汐見', 'Shiomi', 28.355, 129.39, 'トリセル市汐見', 'Shiomi, Trissel'],
    ['清水', 'Shimizu', 28.265, 129.405, 'ペンブリー村清水', 'Shimizu, Pembry'],
    ['大川', 'Okawa', 28.2, 129.372, 'ペンブリー村大川', 'Okawa, Pembry'],
    ['ペンブリー', 'Pembry', 28.178, 129.34, 'ペンブリー村中央', 'Chuo, Pembry'],
  ], false],
  // The shops of these two stand in `spots.ts`.
  [PartnerArea.belmor, 27, 'ベルモア通り', 'Belmor Street', [], [
    ['ベルモア', 'Belmor', 34.6515, 135.5845, 'ベルモア市大学前', 'Daigakumae, Belmor'],
  ]],
  [PartnerArea.jorve, 27, 'ジョルヴ', 'Jorve', [], [
    ['ジョルヴ', 'Jorve', 34.7203, 135.4828, 'フェノウ区ジョルヴ本町', 'Jorve-Honmachi, Fennow'],
  ]],
];

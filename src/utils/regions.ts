import { Translator } from '@/i18n/Translator';

/** The regions by the ids that the backend uses. */
export enum RegionTypes {
  unselected = -1,
  tokyo = 1,
  hokkaido,
  aomori,
  iwate,
  akita,
  miyagi,
  yamagata,
  fukushima,
  ibaraki,
  tochigi,
  gunma,
  chiba,
  saitama,
  kanagawa,
  nigata,
  toyama,
  ishikawa,
  fukui,
  yamanashi,
  nagano,
  gifu,
  shizuoka,
  aichi,
  mie,
  shiga,
  kyoto,
  osaka,
  hyogo,
  nara,
  wakayama,
  tottori,
  shimane,
  okayama,
  hiroshima,
  yamaguchi,
  tokushima,
  kagawa,
  ehime,
  kochi,
  fukuoka,
  saga,
  nagasaki,
  kumamoto,
  oita,
  miyazaki,
  kagoshima,
  okinawa,
  korea,
  hawaii,
  taiwan,
}

type RegionKey = Exclude<keyof typeof RegionTypes, 'unselected'>;

const ids = (...keys: RegionKey[]): RegionTypes[] => keys.map((key) => RegionTypes[key]);

export const POPULAR_REGION_IDS = ids('tokyo', 'osaka', 'kyoto', 'aichi', 'fukuoka', 'kanagawa', 'hyogo', 'hokkaido');

// In the order in which they are shown.
export const HOKKAIDO_TOHOKU_REGION_IDS = ids(
  'hokkaido',
  'aomori',
  'iwate',
  'akita',
  'miyagi',
  'yamagata',
  'fukushima',
);
export const KANTO_REGION_IDS = ids('ibaraki', 'tochigi', 'gunma', 'saitama', 'chiba', 'tokyo', 'kanagawa');
export const CHUBU_REGION_IDS = ids(
  'nigata',
  'toyama',
  'ishikawa',
  'fukui',
  'nagano',
  'yamanashi',
  'gifu',
  'shizuoka',
  'aichi',
);
export const KINKI_REGION_IDS = ids('mie', 'shiga', 'kyoto', 'osaka', 'hyogo', 'nara', 'wakayama');
export const CHUGOKU_REGION_IDS = ids('tottori', 'shimane', 'okayama', 'hiroshima', 'yamaguchi');
export const SHIKOKU_REGION_IDS = ids('tokushima', 'kagawa', 'ehime', 'kochi');
export const KYUSHU_OKINAWA_REGION_IDS = ids(
  'fukuoka',
  'saga',
  'nagasaki',
  'kumamoto',
  'oita',
  'miyazaki',
  'kagoshima',
  'okinawa',
);
const ABROAD_REGION_IDS = ids('korea', 'taiwan', 'hawaii');

/** From north to south, and then abroad. */
export const REGION_GROUPS = [
  HOKKAIDO_TOHOKU_REGION_IDS,
  KANTO_REGION_IDS,
  CHUBU_REGION_IDS,
  KINKI_REGION_IDS,
  CHUGOKU_REGION_IDS,
  SHIKOKU_REGION_IDS,
  KYUSHU_OKINAWA_REGION_IDS,
  ABROAD_REGION_IDS,
];

/** Tokyo stands in for a region that isn't chosen or known. */
export function getRegionName(id?: number | null): string {
  const key = id && id > 0 ? (RegionTypes[id] as RegionKey | undefined) : undefined;
  return Translator.t(`general.region.${key ?? 'tokyo'}`);
}

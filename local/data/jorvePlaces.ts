import type { GenreKey } from './genres';
import type { Point } from './geo';

/** Without a point it lies near the district's station. */
export type NamedPlace = [genre: GenreKey, ja: string, en: string, at?: Point];

// prettier-ignore
export const JORVE_PLACES = {
  ekimae: ['shopping', 'ジョルヴ駅前通商店街', 'Jorve Station Street'],
  caldry: ['shopping', 'カルドリー商店街', 'Caldry Shopping Street'],
  mersk: ['wagashi', '御菓子司 メルスク', 'Mersk Confectionery'],
  cabaret: ['bar', 'グランドサロン フェノウ', 'Grand Salon Fennow'],
  coffee: ['kissaten', '喫茶 かわせみ', 'Kawasemi Coffee House'],
  pub: ['izakaya', '酒場 ひとやすみ', 'Hitoyasumi Tavern'],
  park: ['garden', 'フェノウ河川公園', 'Fennow River Park'],
  market: ['shopping', 'ジョルヴ市場', 'Jorve Market'],
  bath: ['onsen', 'ジョルヴの湯', 'Jorve Bathhouse'],
  canoe: ['boat', 'フェノウ カヌークラブ', 'Fennow Canoe Club'],
  running: ['garden', 'フェノウ ランニングステーション', 'Fennow Running Station'],
  hyogoMuseum: ['museum', '兵庫県立美術館', 'Hyogo Prefectural Museum of Art', { latitude: 34.6993, longitude: 135.2179 }],
  kyotoMuseum: ['museum', '京都国立博物館', 'Kyoto National Museum', { latitude: 34.99, longitude: 135.7731 }],
  nakanoshimaMuseum: ['museum', '大阪中之島美術館', 'Nakanoshima Museum of Art', { latitude: 34.6925, longitude: 135.4914 }],
  nationalMuseum: ['museum', '国立国際美術館', 'National Museum of Art', { latitude: 34.6917, longitude: 135.492 }],
} satisfies Record<string, NamedPlace>;

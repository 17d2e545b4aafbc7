import { randomFrom } from './random';

/** Other travellers: they write reviews, make playlists and can be followed. */
export interface Person {
  id: number;
  authId: string;
  externalId: string;
  name: string;
  regionId: number;
  /** 1 male, 2 female. */
  sex: 1 | 2;
  instagram: string;
  /** 1 open to everyone, 2 to followers, 3 to nobody. */
  shareType: 1 | 2 | 3;
}

const NAMES: [name: string, sex: 1 | 2, regionId: number, instagram?: string][] = [
  ['みお', 2, 1, 'mio.walks'],
  ['たくみ', 1, 14],
  ['haruka', 2, 26, 'haruka_kyo'],
  ['そら豆', 2, 1],
  ['ケンタ', 1, 27, 'kenta.eats'],
  ['ゆきの', 2, 2],
  ['りょう', 1, 40],
  ['あおい', 2, 47, 'aoi.umi'],
  ['Mia', 2, 1, 'mia.in.japan'],
  ['だいち', 1, 20],
  ['さくら餅', 2, 26],
  ['しょうた', 1, 23],
  ['のんびり旅', 2, 14, 'nonbiri.tabi'],
  ['Noah', 1, 27],
  ['ひなた', 2, 2],
  ['まーくん', 1, 1],
  ['ことね', 2, 28, 'kotone.film'],
  ['週末さんぽ', 1, 13],
  ['Emma', 2, 26],
  ['つくし', 2, 17],
  ['はやと', 1, 34],
  ['カメラと猫', 2, 1, 'camera_neko'],
  ['ちひろ', 2, 40],
  ['Leo', 1, 14],
];

export const PEOPLE: Person[] = NAMES.map(([name, sex, regionId, instagram = ''], index) => {
  const id = 101 + index;
  const random = randomFrom(id);
  return {
    id,
    authId: `00000000-0000-4000-9000-${String(id).padStart(12, '0')}`,
    externalId: `pv${random.whole(100_000, 999_999)}`,
    name,
    regionId,
    sex,
    instagram,
    shareType: random.chance(0.15) ? 2 : 1,
  };
});

/** The first five have pages of their own in the app; `.env.example` names them. */
export const CREATORS = PEOPLE.slice(0, 5);

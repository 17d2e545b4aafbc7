import { randomFrom } from './random';

/** The account that `npm start` names. */
export const DEMO_ID = 1;

/** The key of a user's page in web addresses. */
export const webIdOf = (id: number) => `u${(id * 48_271 + 7_919).toString(36)}`;

/**
 * How a traveller stands to the demo account at first: it has `followed`, `asked` to follow or `blocked` them; they are
 * its `follower`, or one who `asks` to be.
 */
export type Tie = 'followed' | 'asked' | 'blocked' | 'follower' | 'asks';

/** Another traveller. Nobody signs in as one. */
export interface Person {
  id: number;
  authId: string;
  externalId: string;
  name: string;
  regionId: number;
  /** 1 male, 2 female. */
  sex: 1 | 2;
  instagram: string;
  twitter: string;
  tiktok: string;
  /** 0 not chosen, 1 open to everyone, 2 to followers, 3 to nobody. */
  shareType: 0 | 1 | 2 | 3;
  ties: Tie[];
  /** The share of the demo account's first spots that they have too, from 0 to 1. */
  affinity: number;
  /** How many other spots they want to go to. */
  wishes: number;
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

export function newPerson(id: number, traits: Partial<Person>): Person {
  const random = randomFrom(id);
  return {
    id,
    authId: `00000000-0000-4000-9000-${String(id).padStart(12, '0')}`,
    externalId: `pv${random.whole(100_000, 999_999)}`,
    name: '',
    regionId: random.whole(1, 47),
    sex: random.pick([1, 2] as const),
    instagram: '',
    twitter: '',
    tiktok: '',
    shareType: 1,
    ties: [],
    affinity: 0,
    wishes: random.whole(12, 90),
    ...traits,
  };
}

/** By name; the others are strangers to the demo account. */
const TRAITS: Record<string, Partial<Person>> = {
  みお: { ties: ['followed', 'follower'], affinity: 0.5, twitter: 'mio_walks', tiktok: 'mio.walks' },
  たくみ: { ties: ['followed'], affinity: 0.3 },
  haruka: { affinity: 0.85, twitter: 'haruka_kyo', tiktok: 'haruka_kyo' },
  そら豆: { ties: ['follower'], affinity: 0.6 },
  ケンタ: { ties: ['asks'], affinity: 0.4 },
  ゆきの: { ties: ['followed', 'follower'], affinity: 1 },
  りょう: { ties: ['followed'], affinity: 0.2 },
  あおい: { ties: ['followed', 'follower'], affinity: 0.7 },
  Mia: { affinity: 0.7 },
  だいち: { ties: ['asks'] },
  さくら餅: { affinity: 0.65 },
  しょうた: { affinity: 0.25 },
  Noah: { affinity: 0.45 },
  ひなた: { affinity: 0.55 },
  ことね: { affinity: 0.35 },
  のんびり旅: { twitter: 'nonbiri_tabi', tiktok: 'nonbiri.tabi' },
  カメラと猫: { shareType: 2 },
  Leo: { ties: ['blocked'], affinity: 0.9 },
};

/** Those who write the reviews and make the playlists. */
export const PEOPLE: Person[] = NAMES.map(([name, sex, regionId, instagram = ''], index) =>
  newPerson(101 + index, { name, sex, regionId, instagram, ...TRAITS[name] }),
);

/** The first five have pages of their own in the app; `.env.example` names them. */
export const CREATORS = PEOPLE.slice(0, 5);

import { newPerson, PEOPLE, type Person, type Tie } from './people';
import { randomFrom } from './random';

const NAMES =
  `あかり いつき うみ えま おさむ かえで きょうこ くるみ けい こはる さとし しおり すず せな そうた たまき ちさと つばさ
  てつや ともみ なぎ にこ ねね のぞみ はるき ひかる ふうか ほのか まこと みなと むぎ めぐ もも やまと ゆうと よしの らん りこ るい
  れん わかな あんみつ 喫茶めぐり 温泉日和 パンと散歩 御朱印ノート 夜景ハンター ソロキャン部 朝ごはん同盟 島旅ログ 各駅停車 山とコーヒー
  うどん巡礼 古道具すき 海辺の暮らし 猫と路地 星空さがし 城あるき 甘党日記 美術館通い Olivia Lucas Chloé Mateo Sofia Ethan Freya Arjun Isla
  Hugo Nina Oscar 민준 서연 지우 하은 도윤 수아 小雨 子涵 浩然 雅婷 家豪 怡君 rin_trip kaz momo.cafe yuu tabi_neko saki`.split(
    /\s+/,
  );

const LONG_NAME = '＠週末は全国の純喫茶と銭湯とローカル線をめぐっています';

/** How many stand to the demo account in which way. With the people they fill two or three pages of every list. */
const GROUPS: [count: number, ties: Tie[]][] = [
  [16, ['followed', 'follower']],
  [22, ['followed']],
  [12, ['follower']],
  [3, ['followed', 'asks']],
  [20, ['asks']],
  [17, []],
];

/** The first of each group are the unusual ones, so that every list has its share of them. */
const unusual = (name: string, ties: Tie[]): Partial<Person>[] => [
  { shareType: 2 },
  { shareType: 3 },
  { name: name + LONG_NAME },
  { shareType: 2, ties: ties.includes('followed') ? ties : [...ties, 'asked'] },
  { shareType: 0 },
  { name: '' },
  { wishes: 2, affinity: 0 },
  { wishes: 0, affinity: 0 },
];

const random = randomFrom(200);
const names = random.some(NAMES, NAMES.length);

const crowd = GROUPS.flatMap(([count, ties]) => Array.from({ length: count }, (_, place) => ({ ties, place }))).map(
  ({ ties, place }, index): Partial<Person> => {
    const name = names[index]!;
    const account = (share: number) => (random.chance(share) ? `tabi_${index + 11}` : '');
    return {
      name,
      ties,
      instagram: account(0.5),
      twitter: account(0.3),
      tiktok: account(0.2),
      affinity: place < 11 ? random.whole(20, 90) / 100 : 0,
      ...unusual(name, ties)[place],
    };
  },
);

/** Everybody who can be found and followed: the people, and a crowd that only saves and visits spots. */
export const TRAVELLERS: Person[] = [
  ...PEOPLE,
  ...random.some(crowd, crowd.length).map((traits, index) => newPerson(201 + index, traits)),
];

import type { MessageContent } from '@/store/messages/records';
import { DEMO_ACCOUNTS } from '../identity/accounts';
import { TRAVELLERS } from './crowd';
import { KYOTO_IG_SPOT, SHIBUYA_IG_SPOT } from './igSpots';
import { DEMO_ID } from './people';
import { randomFrom } from './random';
import { SPOTS } from './spots';

interface Member {
  id: number;
  authId: string;
}

/** A conversation of the first demo account, oldest line first. */
export interface Conversation {
  partner: Member;
  lines: { isOwn: boolean; at: Date; content: MessageContent }[];
}

export const DEMO: Member = { id: DEMO_ID, authId: DEMO_ACCOUNTS[0]!.sub };
export const HANA: Member = { id: 2, authId: DEMO_ACCOUNTS[1]!.sub };

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const GONE_SPOT = 999_999;
const PHOTOS = [3, 4, 6, 9].map((id) => `covers/${id}.svg`);

/** An opening, which a place or a photo follows, and two replies. */
const EXCHANGES = [
  ['ここ、次の休みにどう？', 'いいね！前から気になってた', 'じゃあ11時に駅で'],
  ['この前話してたお店、見つけた', 'わあ、雰囲気いいね', '朝いちばんなら並ばないらしいよ'],
  ['昨日行ってきた！', 'うらやましい〜', '今度は一緒に行こう'],
  ['雨の日の候補、ひとつ追加', '駅から近いのは助かる', '予約できるか聞いてみるね'],
  ['帰りに寄れそうなところ', '何時までやってるかな？', '夜まで開いてるみたい。ゆっくり回っても間に合うと思う'],
  ['見て見て', 'すごくきれい！', '季節を変えてまた行きたいな'],
] as const;

/** `count` exchanges of four messages, the last of them `daysAgo`, one every ten days before it. */
function chatter(partner: Member, count: number, daysAgo: number): Conversation {
  const random = randomFrom(partner.id + 900);
  const attachment = (left: number): MessageContent => {
    if (left === 3) return { spotId: GONE_SPOT };
    if (left % 5 === 1) return { image: random.pick(PHOTOS) };
    if (left % 5 === 2) return { igspotId: random.pick([KYOTO_IG_SPOT, SHIBUYA_IG_SPOT]).id };
    return { spotId: random.pick(SPOTS).id };
  };
  const lines = Array.from({ length: count }, (_, index) => count - 1 - index).flatMap((left) => {
    const [opening, reply, closing] = random.pick(EXCHANGES);
    const opens = random.chance(0.5);
    const start = Date.now() - (daysAgo + left * 10) * DAY - random.whole(30, 300) * MINUTE;
    return [{ text: opening }, attachment(left), { text: reply }, { text: closing }].map((content, turn) => ({
      isOwn: turn === 2 ? !opens : opens,
      at: new Date(start + turn * 3 * MINUTE),
      content,
    }));
  });
  return { partner, lines };
}

/** The first friend has written for two years. The last two have not been written to yet, and have no room. */
export function conversations(): Conversation[] {
  const friends = TRAVELLERS.filter(({ ties }) => ties.includes('followed') && ties.includes('follower'));
  const unread = ['週末、晴れたら鎌倉に行かない？', '海の見えるカフェを見つけたよ！'].map((text, index) => ({
    isOwn: false,
    at: new Date(Date.now() - (2 - index) * HOUR),
    content: { text },
  }));
  return [
    { partner: HANA, lines: unread },
    ...friends.slice(0, -2).map((friend, index) => chatter(friend, index === 0 ? 75 : 1, 1 + index * index * 2)),
  ];
}

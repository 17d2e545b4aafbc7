import { EVERYDAY_SPOTS } from './spots';

/** Its picture stands here by the path below "/pictures/". */
export interface Post {
  code: string;
  author: string;
  caption: string;
  picture: string;
}

/** What the stand-in site shows. The places are those of the map site. */
export const FEED: (Post & { isReel?: true; hidden?: 'private' | 'removed' })[] = [
  {
    code: 'Komorebi01',
    author: 'mio.walks',
    caption: '谷中の「喫茶 こもれび」。窓ぎわで深煎りを一杯☕',
    picture: 'spots/2213/1.svg',
  },
  {
    code: 'Tsubame02',
    author: 'haruka_kyo',
    caption: '「町家ゲストハウス つばめ」のお茶の時間🍡',
    picture: 'spots/2121/1.svg',
  },
  {
    code: 'Kamogawa03',
    author: 'haruka_kyo',
    caption: '「鴨川の飛び石」をわたって、夕方のさんぽ🐢',
    picture: 'regions/26.svg',
    isReel: true,
  },
  {
    code: 'Private04',
    author: 'secret.table',
    caption: '非公開アカウントの投稿 · A post of a private account',
    picture: 'covers/3.svg',
    hidden: 'private',
  },
  {
    code: 'Removed05',
    author: 'gone.away',
    caption: '削除された投稿 · A post that has been removed',
    picture: 'covers/5.svg',
    hidden: 'removed',
  },
];

/** Nobody outside is asked: a code that the feed doesn't know gets a post that is made up for it. */
export function postOf(code: string): (typeof FEED)[number] {
  const number = [...code].reduce((sum, character) => sum * 31 + character.charCodeAt(0), 0) % EVERYDAY_SPOTS.length;
  const madeUp = { author: 'odekake.diary', caption: 'また行きたい場所📍' };
  const picture = `spots/${(EVERYDAY_SPOTS[number] ?? EVERYDAY_SPOTS[0])!.id}/1.svg`;
  return FEED.find((post) => post.code === code) ?? { ...madeUp, code, picture };
}

export const codeOf = (address: string) => /\/(?:p|reel)\/([\w-]+)/.exec(address)?.[1];

/*
 * Holds the fixed content of the three bouts and the look of the two cities. The cities' keys in
 * sides also shape Bout, which must have one Shop under each of them, and BoutSection pairs the
 * shop with the side of the same key. A shop carries its own texts and pictures but not its name,
 * which is found in the store through field.
 */
import type { OrnamentProps } from '@/screens/tie-up/shared/Ornament';
import type { TessalyPageData } from '@/store/partnerPages/records';

/**
 * A key added here becomes a required shop in every Bout, but BoutSection names astby and rellin
 * one by one, so a third city would also need its own Contender there. The main colour serves the
 * badge, the spot's name and the verdict's bubble; strip and stripInk are the ground and the text
 * of the link strip at the foot of the card.
 */
export const sides = {
  astby: { city: 'アストビー', color: '#174A90', strip: '#dae5f3', stripInk: '#174a90' },
  rellin: { city: 'レリン', color: '#D20C13', strip: '#FEDBDE', stripInk: '#CA0D1E' },
};

export interface Shop {
  /** Of the document, which names the spot. */
  field: Exclude<keyof TessalyPageData, 'matome'>;
  /**
   * What require() returns for a bundled image in React Native, not an address. The same holds for
   * judge.
   */
  photo: number;
  catchLine: string;
  description: string;
  judge: number;
  verdict: string;
}

export interface Bout extends Record<keyof typeof sides, Shop> {
  /**
   * Also the React key of the section in Tessaly, so no two bouts may share a title.
   */
  title: string;
  ground: string;
  /**
   * One burst is drawn for each entry, so the length of the list sets their number.
   */
  ornaments: OrnamentProps['at'][];
}

/**
 * Shown in array order. Within a bout the field ending in 1 belongs to astby and the one ending in
 * 2 to rellin; a field used twice would show the same name and open the same spot on both cards.
 * Ornaments are 140 in size, so right: -40 pushes 40 past the section's edge and leaves 100
 * inside, and left: -50 leaves 90. A percentage for top follows the section's height, which grows
 * with its texts.
 */
export const bouts: Bout[] = [
  {
    title: '先鋒戦：オムライス',
    ground: '#FFF3D6',
    ornaments: [
      { top: -40, right: -40 },
      { top: '50%', left: -50 },
    ],
    astby: {
      field: 'senpouSpot1',
      photo: require('@/assets/images/tie-up/tessaly/omelette1.webp'),
      catchLine: '親子三代が通う、王道の一皿',
      description:
        '「毎日でも食べられる洋食」を掲げて四十年。看板のオムライスは、強火で一気に炒めたチキンライスを、薄焼き卵できっちり包んだ昔ながらの姿です。完熟トマトを半日煮つめた自家製ケチャップが、味をきりりとまとめます。',
      judge: require('@/assets/images/tie-up/tessaly/omelette1-judge.webp'),
      verdict:
        'はじめて食べたのに、なつかしい味！ケチャップの酸味がちょうどよくて、最後のひと口までスプーンが止まりませんでした。',
    },
    rellin: {
      field: 'senpouSpot2',
      photo: require('@/assets/images/tie-up/tessaly/omelette2.webp'),
      catchLine: 'ふわとろ卵と三日がかりのソース',
      description:
        'ホテルで腕をみがいた店主が、「ごちそうを、もっと気軽に」と開いたお店。朝どれの卵を三つ使ったオムレツは、スプーンを入れるととろりとほどけます。牛すじと香味野菜を三日煮こんだソースを、たっぷりからめてどうぞ。',
      judge: require('@/assets/images/tie-up/tessaly/omelette2-judge.webp'),
      verdict: '卵が口の中で消えました…！ソースはちょっと大人の味。テストが終わった日のごほうびは、これに決まりです。',
    },
  },
  {
    title: '中堅戦：ラーメン',
    ground: '#FFE2A8',
    ornaments: [
      { top: 60, right: -60 },
      { top: '50%', left: -50 },
      { bottom: 20, right: -50 },
    ],
    astby: {
      field: 'chukenSpot1',
      photo: require('@/assets/images/tie-up/tessaly/ramen1.webp'),
      catchLine: '飲みほしたくなる黄金スープ',
      description:
        'めざすのは、小さな子どもからお年寄りまで安心して食べられる一杯。丸鶏と昆布を弱火でことこと炊いたスープに、地元の蔵のしょうゆを合わせます。毎朝打つ細麺と、しっとり仕上げたチャーシューとの相性も抜群です。',
      judge: require('@/assets/images/tie-up/tessaly/ramen1-judge.webp'),
      verdict:
        'あっさりしているのに、あとからうまみがどんどん来ます。気づいたら、どんぶりの底が見えていました。家族にも教えたい！',
    },
    rellin: {
      field: 'chukenSpot2',
      photo: require('@/assets/images/tie-up/tessaly/ramen2.webp'),
      catchLine: '部活帰りの胃袋をつかむ濃厚派',
      description:
        '「おなかいっぱいで帰ってほしい」が店主の口ぐせ。豚骨を十二時間炊きつづけた濃厚なスープに、三種類のみそと香ばしい焦がしねぎを重ねました。もちもちの太麺がスープをしっかり持ち上げる、食べごたえ満点の一杯です。',
      judge: require('@/assets/images/tie-up/tessaly/ramen2-judge.webp'),
      verdict:
        'ひと口目からガツンときました！太い麺にスープがよくからんで、練習のあとなら替え玉までいけそう。煮卵も最高です。',
    },
  },
  {
    title: '大将戦：パン',
    ground: '#FFCB7A',
    ornaments: [
      { top: -40, right: -40 },
      { top: 70, left: -60 },
      { top: '47%', left: -50 },
    ],
    astby: {
      field: 'taishoSpot1',
      photo: require('@/assets/images/tie-up/tessaly/bread1.webp'),
      catchLine: '小麦が香る、石窯のバゲット',
      description:
        '材料は小麦と水と塩、そして開店の日から育てている酵母だけ。ひと晩ゆっくり寝かせた生地を、手づくりの石窯で焼き上げます。皮はぱりっと、中はもっちり。焼き上がりの時刻には、香りに誘われた人の列が角まで続きます。',
      judge: require('@/assets/images/tie-up/tessaly/bread1-judge.webp'),
      verdict:
        'かんだときの音までおいしい！何もつけていないのに甘くて、びっくりしました。早起きして焼きたてを買いに行きます。',
    },
    rellin: {
      field: 'taishoSpot2',
      photo: require('@/assets/images/tie-up/tessaly/bread2.webp'),
      catchLine: 'まちの畑から生まれたごちそう',
      description:
        '「パンでレリンの四季を伝えたい」と、夫婦ふたりで営むベーカリー。いちばん人気は、近くの農家から届くさつまいもとくるみを練りこんだ丸パンです。棚に並ぶ六十種類は季節ごとに入れかわり、何度通っても発見があります。',
      judge: require('@/assets/images/tie-up/tessaly/bread2-judge.webp'),
      verdict:
        'おいもがごろごろ入っていて、ひとつで大満足。地元の野菜がこんなにおいしいなんて！どっちが勝ちか、本気で迷います。',
    },
  },
];

/*
 * Makes up the reviews of every spot once, at load time, and serves them by spot. Each spot gets
 * its own seeded generator, which decides how many people wrote, who they are, and then each
 * review's rate, words and details. The finished list is sorted with the newest first, and lookups
 * by spot keep that order.
 */
import type { Genre } from './genres';
import { PEOPLE, type Person } from './people';
import { randomFrom } from './random';
import { findSpot, type Spot, SPOTS } from './spots';
import { text, type Text } from './text';

/** A traveller's visit to a spot. */
export interface Review {
  /**
   * Ten ids are set aside per spot: spot 4 has 5000040 to 5000049. At most nine people review a
   * spot, so ids can't collide; more than ten would run into the next spot's.
   */
  id: number;
  spot: Spot;
  person: Person;
  rate: number;
  words: Text;
  /** In the order slowly, near the station, photo, fashionable, wifi, low cost. */
  flags: boolean[];
  /** Days before today. */
  daysAgo: number;
  photos: number;
}

const words = (...pairs: [string, string][]) => pairs.map(([ja, en]) => text(ja, en));

const PRAISE: Record<Genre['category'], Text[]> = {
  1: words(
    [
      '窓ぎわの席が気持ちよくて、つい長居してしまいました。',
      'The seats by the window are so pleasant that I stayed far too long.',
    ],
    [
      '浅煎りの豆がとても香り高いです。焼菓子も忘れずに。',
      'The light roast smells wonderful. Don’t leave without a pastry.',
    ],
    ['午後三時を過ぎると並びます。開店すぐがおすすめ。', 'There is a queue after three. Come right when it opens.'],
    ['甘さひかえめで、ぺろりと食べられました。', 'Not too sweet: gone in a minute.'],
    ['一人でも入りやすく、店員さんがあたたかい。', 'Easy to visit alone, and the staff are kind.'],
  ),
  2: words(
    ['昼の定食が大当たり。ごはんのおかわりもできます。', 'The lunch set is a hit, and rice refills are free.'],
    [
      '予約なしで入れたのは運がよかったようです。次は予約します。',
      'We were lucky to get in without a booking. Next time we book.',
    ],
    [
      'カウンターで手仕事を眺めながらいただく時間がごちそうです。',
      'Sit at the counter and watch the cooks: that is half of the treat.',
    ],
    ['量が多いので、二人でひと皿を分けるくらいでちょうどよい。', 'Portions are large; one plate is enough for two.'],
    ['地元の人でにぎわう店。味は間違いなし。', 'Full of locals, and rightly so.'],
  ),
  3: words(
    ['朝早くに行くと人が少なく、空気が澄んでいました。', 'Go early: hardly anyone there, and the air is clear.'],
    ['季節ごとに景色が変わるので、また来たいです。', 'It looks different every season. I will be back.'],
    ['坂道が多いので歩きやすい靴で。眺めはごほうびです。', 'Wear good shoes for the slopes. The view makes up for it.'],
    ['子どもも大人も楽しめました。半日はほしいところ。', 'Fun for children and adults. Plan half a day.'],
    ['夕方の光がいちばんきれい。三脚なしでも撮れます。', 'The evening light is the best, even without a tripod.'],
  ),
};

const DOUBTS = words(
  [
    '期待が高すぎたかもしれません。平日ならもっとゆっくりできそう。',
    'Perhaps I hoped for too much. On a weekday it may be calmer.',
  ],
  ['混んでいて少し落ち着きませんでした。', 'Crowded, so not very restful.'],
);

/** Review ids start here, far from those of the accounts' own evaluations. */
const FIRST_ID = 5_000_000;

export const REVIEWS: Review[] = SPOTS.flatMap((spot) => {
  // The offset keeps these draws apart from generators seeded with a bare spot id. A draw added
  // below shifts the later ones of the same spot only.
  const random = randomFrom(spot.id + 7_000_000);
  // The count is drawn before the people. Nobody is drawn twice, so a person reviews a spot at
  // most once.
  return random.some(PEOPLE, random.pick([0, 1, 2, 3, 4, 5, 7, 9])).map((person, index): Review => {
    // Drawn first because the words depend on it: 2 and 3, a quarter of the draws, take a doubtful
    // text.
    const rate = random.pick([2, 3, 4, 4, 4, 5, 5, 5]);
    return {
      id: FIRST_ID + spot.id * 10 + index,
      spot,
      person,
      rate,
      words: random.pick(rate < 4 ? DOUBTS : PRAISE[spot.genre.category]),
      flags: Array.from({ length: 6 }, () => random.chance(0.3)),
      daysAgo: random.whole(1, 400),
      photos: random.pick([0, 0, 1, 2, 3]),
    };
  });
}).sort((a, b) => a.daysAgo - b.daysAgo || a.id - b.id);

/**
 * Compares objects, which works because reviews and findSpot share those in SPOTS. An unknown id
 * gives an empty list.
 */
export const reviewsOf = (spotId: number) => REVIEWS.filter(({ spot }) => spot === findSpot(spotId));

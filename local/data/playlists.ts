import { INFLUENCERS, OTHER_AUTHORS } from './creators';
import { TRAVELLERS } from './crowd';
import { byDistance } from './geo';
import { SHIBUYA_IG_SPOT } from './igSpots';
import { PARTNER_PLAYLISTS } from './partnerPlaylists';
import { AREAS, type Area, type Station } from './places';
import { CREATORS, type Person, webIdOf } from './people';
import { type Random, randomFrom } from './random';
import { type Spot, COUNTRY_SPOTS } from './spots';
import { text, type Text } from './text';

/** A list of spots that belong together, with a few words about them. */
export interface Playlist {
  id: number;
  /** Its key in web addresses. */
  extId: string;
  title: Text;
  /** "{site}" in its links stands for the address of the local services. */
  overview: Text;
  tagId: number;
  area: Area;
  /** Those that its spots lie around. */
  stations: Station[];
  author: Person | null;
  spots: Spot[];
  /** They stand before its spots. */
  igSpotIds?: number[];
  /** The first few of its spots are shown large, in this shape; others as videos and short videos. */
  media: { pictures: number; shape: 'wide' | 'tall'; videos: number; shortVideos: number };
  /** Newer playlists have a higher number. */
  age: number;
}

/** What the spots of a playlist have in common. */
interface Theme {
  /** Also the id of its tag. */
  id: number;
  tag: Text;
  title: (place: Text) => Text;
  overview: Text;
  takes: (spot: Spot) => boolean;
}

const AREA_THEMES: Theme[] = [
  {
    id: 1,
    tag: text('カフェ巡り', 'CafeHopping'),
    title: ({ ja, en }) => text(`${ja}で休みたくなるカフェと甘いもの`, `${en}: cafés and sweets for a long break`),
    overview: text('歩きつかれたらここへ。', 'Where to go when your feet are tired.'),
    takes: ({ genre }) => genre.category === 1,
  },
  {
    id: 2,
    tag: text('グルメ', 'GoodFood'),
    title: ({ ja, en }) => text(`${ja}のおいしいごはん`, `Eating well in ${en}`),
    overview: text('昼も夜も、地元の人が通うお店です。', 'Where locals go, by day and by night.'),
    takes: ({ genre }) => genre.category === 2,
  },
  {
    id: 3,
    tag: text('定番観光', 'MustSee'),
    title: ({ ja, en }) => text(`はじめての${ja}`, `${en} for the first time`),
    overview: text('一日でまわれる見どころを集めました。', 'Sights that fit into one day.'),
    takes: ({ genre }) => genre.category === 3,
  },
  {
    id: 4,
    tag: text('写真旅', 'PhotoTrip'),
    title: ({ ja, en }) => text(`カメラを持って${ja}へ`, `${en} with a camera`),
    overview: text('どこを切り取っても絵になります。', 'A picture wherever you point it.'),
    takes: ({ isInstagrammable }) => isInstagrammable,
  },
  {
    id: 5,
    tag: text('高評価', 'TopRated'),
    title: ({ ja, en }) => text(`迷ったらここ。${ja}の人気スポット`, `If in doubt: the favourites of ${en}`),
    overview: text('行った人の評価がとくに高い場所です。', 'The places that visitors rate highest.'),
    takes: ({ rating }) => (rating ?? 0) >= 4.3,
  },
];

const STROLL: Theme = {
  id: 6,
  tag: text('街歩き', 'Strolling'),
  title: ({ ja, en }) => text(`${ja}さんぽ`, `A stroll around ${en}`),
  overview: text('駅を降りたら、気の向くままに。', 'Step off the train and follow your nose.'),
  takes: ({ closed }) => !closed,
};

export const PLAYLIST_TAGS = [...AREA_THEMES, STROLL].map(({ id, tag }) => ({ id, name: tag }));

const extIdOf = (id: number) => (id * 40_503 + 1_000_003).toString(36);

/** The first creator has the most, and a few playlists have no author. */
function anyAuthor(random: Random) {
  if (random.chance(0.02)) return null;
  if (random.chance(0.1)) return random.pick(OTHER_AUTHORS);
  return random.chance(0.15) ? CREATORS[0]! : random.pick(INFLUENCERS).person;
}

/** None where the theme finds too few spots. */
function playlist(id: number, theme: Theme, area: Area, place: Area | Station): Playlist[] {
  const spots = COUNTRY_SPOTS.filter((spot) => (spot.area === place || spot.station === place) && theme.takes(spot));
  if (spots.length < 3) return [];
  const random = randomFrom(id);
  return [
    {
      id,
      extId: extIdOf(id),
      title: theme.title(place.name),
      overview: theme.overview,
      tagId: theme.id,
      area,
      stations: [...new Set(spots.map(({ station }) => station))],
      author: anyAuthor(random),
      spots,
      media: {
        pictures: random.pick([0, 1, 3, 5]),
        shape: random.chance(0.2) ? 'tall' : 'wide',
        videos: Number(random.chance(0.2)),
        shortVideos: Number(random.chance(0.1)),
      },
      age: random.whole(0, 10_000),
    },
  ];
}

const FIRST_STROLL_ID = 100_000;

const THEMED = AREAS.filter(({ isPartner }) => !isPartner).flatMap((area) => [
  ...AREA_THEMES.flatMap((theme) => playlist(area.id * 10 + theme.id, theme, area, area)),
  // The areas with small ids are the app's home ground.
  ...area.stations.flatMap((station) =>
    area.id < 200 && station.hasTrains ? playlist(FIRST_STROLL_ID + station.id, STROLL, area, station) : [],
  ),
]);

const SHIBUYA = AREAS[0]!;

/** The newest two, which show what the others don't. */
const special = (id: number) => ({ id, extId: extIdOf(id), tagId: STROLL.id, area: SHIBUYA, stations: [], age: id });

const BLOCKED = TRAVELLERS.find(({ ties }) => ties.includes('blocked'))!;
const unfollowed = (shareType: Person['shareType'], tie?: 'asked') =>
  TRAVELLERS.find((one) => one.shareType === shareType && one.ties.join() === (tie ?? ''))!;

/** Links to the pages that no list of people opens for the demo account. */
const companions = [BLOCKED, unfollowed(2), unfollowed(2, 'asked'), unfollowed(3), unfollowed(0)]
  .map(({ id, name }) => `[${name}]({site}/users/${webIdOf(id)})`)
  .join(' / ');

const GRAND_TOUR: Playlist = {
  ...special(900_001),
  title: text('保存版・東京から行く250スポット', 'From Tokyo: 250 places to keep'),
  overview: text(
    `近いところから順に、250か所。\n歩いた人: ${companions}`,
    `All 250 of them, the nearest first.\nWalked by ${companions}`,
  ),
  author: BLOCKED,
  spots: COUNTRY_SPOTS.toSorted(byDistance(SHIBUYA.stations[0]!)).slice(0, 250),
  media: { pictures: 0, shape: 'wide', videos: 0, shortVideos: 0 },
};

const inShibuya = COUNTRY_SPOTS.filter(({ area }) => area === SHIBUYA);
const links = {
  spot: `{site}/spots/${inShibuya[0]!.extId}`,
  playlist: `{site}/matome/${GRAND_TOUR.extId}`,
  blog: '{site}/outside/blog',
};

const DAY_OFF: Playlist = {
  ...special(900_002),
  title: text(
    '渋谷で過ごす休日。朝のコーヒーから夜景まで、何度でも通いたい場所',
    'A day off in Shibuya, from the morning’s coffee to the night view: places to return to',
  ),
  overview: text(
    `お昼は[いつものお店](${links.spot})で。もっと歩きたい日は[250スポットの保存版](${links.playlist})をどうぞ。\n撮影の裏話は[ブログ](${links.blog})に書きました。`,
    `Lunch is at [my usual place](${links.spot}). For a longer day there are [250 more](${links.playlist}).\nHow it was filmed is on [my blog](${links.blog}).`,
  ),
  author: CREATORS[0]!,
  spots: [...inShibuya.slice(0, 8), COUNTRY_SPOTS.find(({ closed }) => closed)!],
  igSpotIds: [SHIBUYA_IG_SPOT.id],
  media: { pictures: 5, shape: 'tall', videos: 2, shortVideos: 1 },
};

export const PLAYLISTS: Playlist[] = [...THEMED, ...Object.values(PARTNER_PLAYLISTS), GRAND_TOUR, DAY_OFF];

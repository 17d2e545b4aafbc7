import { AREAS, type Area, type Station } from './places';
import { CREATORS, type Person } from './people';
import { randomFrom } from './random';
import { type Spot, SPOTS } from './spots';
import { text, type Text } from './text';

/** A list of spots that belong together, with a few words about them. */
export interface Playlist {
  id: number;
  /** Its key in web addresses. */
  extId: string;
  title: Text;
  overview: Text;
  tagId: number;
  area: Area;
  /** Those that its spots lie around. */
  stations: Station[];
  author: Person | null;
  spots: Spot[];
  /** Newer playlists have a higher number. */
  age: number;
}

/** What the spots of a playlist have in common. */
interface Theme {
  /** Of its tag too. */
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

/** None where the theme finds too few spots. */
function playlist(id: number, theme: Theme, area: Area, place: Area | Station): Playlist[] {
  const spots = SPOTS.filter((spot) => (spot.area === place || spot.station === place) && theme.takes(spot));
  if (spots.length < 3) return [];
  const random = randomFrom(id);
  return [
    {
      id,
      extId: (id * 40_503 + 1_000_003).toString(36),
      title: theme.title(place.name),
      overview: theme.overview,
      tagId: theme.id,
      area,
      stations: [...new Set(spots.map(({ station }) => station))],
      author: random.chance(0.6) ? random.pick(CREATORS) : null,
      spots,
      age: random.whole(0, 10_000),
    },
  ];
}

const FIRST_STROLL_ID = 100_000;

export const PLAYLISTS: Playlist[] = AREAS.flatMap((area) => [
  ...AREA_THEMES.flatMap((theme) => playlist(area.id * 10 + theme.id, theme, area, area)),
  // The areas with small ids are the app's home ground.
  ...area.stations.flatMap((station) =>
    area.id < 200 && station.hasTrains ? playlist(FIRST_STROLL_ID + station.id, STROLL, area, station) : [],
  ),
]);

import { AREAS, type Area } from './places';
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
  area: Area;
  author: Person | null;
  spots: Spot[];
}

/** What the spots of each genre category have in common. */
const THEMES: Record<Spot['genre']['category'], { title: (place: Text) => Text; overview: Text }> = {
  1: {
    title: ({ ja, en }) => text(`${ja}で休みたくなるカフェと甘いもの`, `${en}: cafés and sweets for a long break`),
    overview: text('歩きつかれたらここへ。', 'Where to go when your feet are tired.'),
  },
  2: {
    title: ({ ja, en }) => text(`${ja}のおいしいごはん`, `Eating well in ${en}`),
    overview: text('昼も夜も、地元の人が通うお店です。', 'Where locals go, by day and by night.'),
  },
  3: {
    title: ({ ja, en }) => text(`はじめての${ja}`, `${en} for the first time`),
    overview: text('一日でまわれる見どころを集めました。', 'Sights that fit into one day.'),
  },
};

export const PLAYLISTS: Playlist[] = AREAS.flatMap((area) =>
  ([1, 2, 3] as const).flatMap((category): Playlist[] => {
    const spots = SPOTS.filter((spot) => spot.area === area && spot.genre.category === category);
    if (spots.length < 3) return [];
    const id = area.id * 10 + category;
    const random = randomFrom(id);
    const { title, overview } = THEMES[category];
    return [
      {
        id,
        extId: (id * 40_503 + 1_000_003).toString(36),
        title: title(area.name),
        overview,
        area,
        author: random.chance(0.6) ? random.pick(CREATORS) : null,
        spots,
      },
    ];
  }),
);

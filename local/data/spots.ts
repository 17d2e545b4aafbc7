import { type Genre, type GenreKey, GENRES } from './genres';
import { away, byDistance, type Point } from './geo';
import { JORVE_PLACES, type NamedPlace } from './jorvePlaces';
import { AREAS, type Area, type Station } from './places';
import { type Random, randomFrom } from './random';
import { REGIONS } from './regions';
import { text, type Text } from './text';
import { WORDS } from './words';

export interface Spot extends Point {
  id: number;
  /** Its key in web addresses. */
  extId: string;
  name: Text;
  genre: Genre;
  area: Area;
  station: Station;
  address: Text;
  closed: boolean;
  /** Chosen by the editors. */
  isPremium: boolean;
  isInstagrammable: boolean;
  /** Map-service rating; a few new places have none. */
  rating: number | null;
  hours: OpeningHours[];
  /** Week days, 0 Sunday to 6 Saturday. */
  holidays: number[];
  prices: { day: string; night: string; option: Text | null; level: number };
  phone: string | null;
  pictureCount: number;
  /** Newer spots have a higher number. */
  age: number;
}

export interface OpeningHours {
  day: number;
  from: string;
  to: string;
}

/** The genres that every town has. */
const ANYWHERE: GenreKey[] = [
  'cafe', 'kissaten', 'sweets', 'bakery', 'washoku', 'ramen', 'soba', 'sushi', 'izakaya', 'italian', 'curry', 'burger', 'yakiniku', 'shopping', 'garden',
]; // prettier-ignore

/** These lie where there is room for them. */
const OUTSIDE_TOWN = new Set<GenreKey>(['nature', 'beach', 'zoo', 'onsen']);

const DAYS = [0, 1, 2, 3, 4, 5, 6];

/** After so many draws of taken names a genre has hardly any left. */
const MOST_DRAWS = 500;

/** A name that no spot has yet. Once the words run out, names get a number. */
function nameOf(genre: Genre, station: Station, taken: Set<string>, random: Random): Text {
  for (let draws = 1; ; draws++) {
    const pattern = random.pick(genre.names);
    const word = random.pick<Text>(WORDS[genre.words]);
    const number = draws > MOST_DRAWS ? ` ${draws - MOST_DRAWS + 1}` : '';
    const fill = (language: 'ja' | 'en') =>
      pattern[language].replace('{w}', word[language]).replace('{p}', station.name[language]) + number;
    if (taken.has(fill('ja'))) continue;
    taken.add(fill('ja'));
    return text(fill('ja'), fill('en'));
  }
}

function hoursOf({ hours, category }: Genre, random: Random): Pick<Spot, 'hours' | 'holidays'> {
  if (hours === '24h') return { hours: DAYS.map((day) => ({ day, from: '00:00', to: '24:00' })), holidays: [] };
  const holidays = random.chance(0.6) ? random.some([1, 2, 3, 4], category === 2 && random.chance(0.2) ? 2 : 1) : [];
  return {
    holidays: holidays.toSorted(),
    hours: DAYS.filter((day) => !holidays.includes(day)).flatMap((day) =>
      hours.split(',').map((span) => ({ day, from: span.slice(0, 5), to: span.slice(6) })),
    ),
  };
}

function pricesOf({ day, night, category }: Genre, random: Random): Spot['prices'] {
  // A house is dearer or cheaper than others of its kind by up to a third.
  const own = 0.8 + random.next() * 0.5;
  const yen = (price: number) => `¥${(Math.round((price * own) / 100) * 100).toLocaleString('en')}`;
  const range = (span: [number, number] | undefined) => (span ? `${yen(span[0])}〜${yen(span[1])}` : '');
  const level = Math.min(4, 1 + Math.floor(((night ?? day)?.[1] ?? 0) / 2500));
  if (category !== 3) return { day: range(day), night: range(night), option: null, level };
  const fee = day
    ? text(`大人 ${yen(day[1])}\n子ども ${yen(day[0])}`, `Adults ${yen(day[1])}\nChildren ${yen(day[0])}`)
    : null;
  return { day: '', night: '', option: fee, level };
}

/** Half of what a place has is what it is known for. */
const genresOf = (area: Area, count: number, random: Random): GenreKey[] => {
  if (area.isPartner) return area.knownFor;
  const known = random.some(area.knownFor, Math.ceil(count / 2));
  const others = ANYWHERE.filter((key) => !known.includes(key));
  return [...known, ...random.some(others, count - known.length)];
};

const [takenNames, branchNames] = [new Set<string>(), new Set<string>()];

/** It lies around its station, unless `around` names another centre and the furthest distance from it. */
function newSpot(
  id: number,
  key: GenreKey,
  station: Station,
  random: Random,
  around?: { centre: Point; metres: number },
): Spot {
  const genre: Genre = GENRES[key];
  const region = REGIONS.find((one) => one.id === station.regionId)!;
  const area = AREAS.find((one) => one.id === station.areaId)!;
  const [nearest, furthest] = area.isPartner ? [60, 420] : OUTSIDE_TOWN.has(key) ? [900, 3500] : [90, 1100];
  const metres = random.whole(nearest, around?.metres ?? furthest);
  const house = `${random.whole(1, 5)}-${random.whole(1, 24)}-${random.whole(1, 18)}`;
  return {
    id,
    extId: (id * 2_654_435_761).toString(36),
    name: nameOf(genre, station, around ? branchNames : takenNames, random),
    genre,
    area,
    station,
    ...away(around?.centre ?? station, metres, random.next() * 2 * Math.PI),
    address: text(
      `${region.officialName}${station.address.ja}${house}`,
      `${house} ${station.address.en}, ${region.name.en}`,
    ),
    closed: random.chance(0.03),
    isPremium: random.chance(0.7),
    isInstagrammable: random.chance(0.4),
    rating: random.chance(0.06) ? null : random.whole(31, 48) / 10,
    ...hoursOf(genre, random),
    prices: pricesOf(genre, random),
    phone: random.chance(0.85) ? `0${random.whole(3, 9)}0-0000-${random.whole(1000, 9999)}` : null,
    pictureCount: random.pick([1, 2, 3, 4, 4, 5, 5, 6, 6, 7, 8, 8]),
    age: random.whole(0, 10_000),
  };
}

/** A few around every station. */
export const COUNTRY_SPOTS: Spot[] = AREAS.flatMap((area) =>
  area.stations.flatMap((station) => {
    const random = randomFrom(station.id);
    // The areas with small ids are the app's home ground.
    const keys = genresOf(area, area.id < 200 ? 6 : 4, random);
    return keys.map((key, index) => newSpot(station.id * 10 + index, key, station, random));
  }),
);

const STATIONS = AREAS.flatMap(({ stations }) => stations);

/** Many in one place, for the maps. They count as the oldest, so that decks and searches don't begin with them. */
function crowd(firstId: number, count: number, centre: Point, metres: number, genres = ANYWHERE): Spot[] {
  const random = randomFrom(firstId + 9_000_000);
  const station = STATIONS.toSorted(byDistance(centre))[0]!;
  return Array.from({ length: count }, (_, index) => {
    const key = index % 4 === 0 ? 'cafe' : random.pick(genres);
    const spot = newSpot(firstId + index, key, station, random, { centre, metres });
    // The country has used up the names: these are branches.
    const name = text(`${spot.name.ja} ${station.name.ja}店`, `${spot.name.en} ${station.name.en}`);
    return { ...spot, name, closed: false, age: 0 };
  });
}

/** Where the demo account's map opens. Their ids are 4 to 59. */
export const TOKYO_STATION_SPOTS = crowd(4, 56, { latitude: 35.6816, longitude: 139.7662 }, 600);

const EATERIES: GenreKey[] = ['ramen', 'izakaya', 'bakery', 'curry', 'bar', 'sweets', 'washoku', 'yakiniku', 'italian'];

/** The shops of the coupon campaign. One has closed since. */
export const BELMOR_SPOTS = crowd(30_720, 52, { latitude: 34.6515, longitude: 135.5845 }, 560, EATERIES).map(
  (spot, index) => ({ ...spot, closed: index === 30 }),
);

const JORVE = { latitude: 34.7203, longitude: 135.4828 };

export const JORVE_EATERIES = crowd(30_820, 14, JORVE, 500, EATERIES);

/** What the tower district's page calls by name. */
export const JORVE_SPOTS = Object.fromEntries(
  Object.entries<NamedPlace>(JORVE_PLACES).map(([key, [genre, ja, en, place]], index): [string, Spot] => {
    const [id, centre] = [30_850 + index, place ?? JORVE];
    const station = STATIONS.toSorted(byDistance(centre))[0]!;
    const spot = newSpot(id, genre, station, randomFrom(id), { centre, metres: place ? 100 : 500 });
    return [key, { ...spot, name: text(ja, en), closed: false, age: 0 }];
  }),
) as Record<keyof typeof JORVE_PLACES, Spot>;

export const SPOTS: Spot[] = [
  ...COUNTRY_SPOTS,
  ...TOKYO_STATION_SPOTS,
  ...BELMOR_SPOTS,
  ...JORVE_EATERIES,
  ...Object.values(JORVE_SPOTS),
];

/** What the accounts' first likes and visits are drawn from: a new partner's town doesn't change those. */
export const EVERYDAY_SPOTS = COUNTRY_SPOTS.filter(({ area }) => !area.isPartner);

const byId = new Map(SPOTS.map((spot) => [spot.id, spot]));

export const findSpot = (id: number): Spot | undefined => byId.get(id);

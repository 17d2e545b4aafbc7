import { AREAS } from '../data/places';
import { GENRES, type Motif } from '../data/genres';
import { PartnerArea } from '../data/partnerAreas';
import { randomFrom } from '../data/random';
import { findSpot, type Spot } from '../data/spots';
import type { Router } from '../http';
import { ASSETS } from './assets/table';
import { DISHES, type Drawing } from './dishes';
import { type Hour, LIGHTS } from './lights';
import { PLACES, type Scene } from './places';
import { portrait } from './portrait';
import { SCENES } from './scenes';
import { svgOf } from './sheet';
import { shopFront } from './shopFront';
import { SIGHTS } from './sights';
import { readUpload } from './uploads';

const MOTIFS: Record<Motif, Drawing> = { ...DISHES, ...SIGHTS };

const HOURS = Object.keys(LIGHTS) as Hour[];
const HUES = [4, 18, 34, 46, 92, 150, 176, 204, 226, 268, 338];

/** The same seed and number give the same picture; the numbers of one seed differ in light and framing. */
function scene(seed: number, number: number): Scene {
  const hue = randomFrom(seed).pick(HUES);
  const random = randomFrom(seed * 31 + number);
  const hour = HOURS[(seed + number) % HOURS.length]!;
  return {
    light: LIGHTS[hour],
    isNight: hour === 'night',
    tint: (lightness) => `hsl(${hue} 48% ${lightness}%)`,
    random,
  };
}

function draw({ place, draw: motif }: Drawing, seed: number, number = 1): string {
  const on = scene(seed, number);
  // The first picture shows all of it; later ones come closer, some from the other side.
  const scale = number === 1 ? 1 : 1 + on.random.next() * 0.35;
  const side = number > 1 && on.random.chance(0.5) ? -scale : scale;
  const view = `translate(${200 - 200 * side} ${262 - 262 * scale}) scale(${side} ${scale})`;
  return `<g transform="${view}">${PLACES[place](on)}${motif(on)}</g>`;
}

/** What else is on the table of a place with this speciality. */
const GOES_WITH: Partial<Record<Motif, Motif>> = {
  coffee: 'cake', cake: 'coffee', dango: 'coffee', bread: 'coffee', ice: 'cake', tray: 'dango', sushi: 'tray', ramen: 'dumpling',
  grill: 'cocktail', lantern: 'grill', pasta: 'cocktail', burger: 'ice', dumpling: 'ramen', crab: 'sushi', takoyaki: 'ice', curry: 'coffee',
}; // prettier-ignore

/** A southern island or a fishing town has neither skyscrapers nor snow. */
const OWN_VIEWS: Record<number, Partial<Record<Motif, Drawing>>> = {
  [PartnerArea.velora]: { skyline: SCENES.seasideTown, mountain: SCENES.island },
  [PartnerArea.frulan]: { skyline: SCENES.seasideTown },
  [PartnerArea.corvith]: { mountain: SCENES.coast },
  [PartnerArea.merova]: { skyline: SIGHTS.mountain },
};

function spotPicture(spot: Spot, number: number) {
  const { motif, category } = spot.genre;
  if (category < 3 && number % 3 === 2) return shopFront(scene(spot.id, number), spot.name.ja);
  const own = OWN_VIEWS[spot.area.id]?.[motif];
  return draw(own ?? MOTIFS[(number % 3 === 0 && GOES_WITH[motif]) || motif], spot.id, number);
}

/** A region looks like the first sight that its places are known for. */
function regionPicture(id: number) {
  const known = AREAS.filter(({ regionId }) => regionId === id).flatMap(({ knownFor }) => knownFor);
  const sight = known.map((key) => GENRES[key]).find(({ category }) => category === 3);
  return draw(MOTIFS[sight?.motif ?? 'mountain'], id);
}

const sights = Object.values<Drawing>(SIGHTS);
const seedOf = (name: string) => [...name].reduce((sum, character) => (sum * 31 + character.charCodeAt(0)) % 9973, 7);
const anySight = (seed: number) => draw(sights[seed % sights.length]!, seed);

/** What each path below "/pictures/" shows; the values are the groups of its pattern. */
const TABLE: [RegExp, (...values: string[]) => string | undefined][] = [
  [
    /^(?:wide\/|tall\/)?spots\/(\d+)\/(\d+)\.svg$/,
    (id, number) => {
      const spot = findSpot(Number(id));
      return spot && spotPicture(spot, Number(number));
    },
  ],
  [/^regions\/(\d+)\.svg$/, (id) => regionPicture(Number(id))],
  [/^covers\/(\d+)\.svg$/, (id) => anySight(Number(id))],
  [/^vi\/([^/]+)\//, (videoId) => anySight(seedOf(videoId))],
  [/^avatars\/(\d+)\.svg$/, (id) => portrait(Number(id))],
  [/^profiles\//, () => portrait(0)],
];

const SQUARE = { size: [800, 800], viewBox: '0 0 400 400' };

/** By a path's first folder: the pictures that show only the middle of their drawing. */
const CUTS: Record<string, typeof SQUARE> = {
  vi: { size: [1200, 675], viewBox: '0 88 400 225' },
  wide: { size: [1200, 900], viewBox: '0 60 400 300' },
  tall: { size: [900, 1200], viewBox: '50 0 300 400' },
};

function svg(content: string, path: string, asked: string | null) {
  const { size, viewBox } = CUTS[path.split('/')[0]!] ?? SQUARE;
  const [width, height] = asked?.split('x').map(Number) ?? size;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${viewBox}">${content}</svg>`;
}

const svgResponse = (picture: string) =>
  new Response(picture, { headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' } });

/** Drawn on demand, at the size that "?d=200x200" asks for. */
export function registerPictures(router: Router) {
  router.on('GET', '/pictures/*', (request) => {
    const { pathname, searchParams } = new URL(request.url);
    const path = decodeURIComponent(pathname.replace('/pictures/', ''));
    const upload = path.startsWith('uploads/') && readUpload(path.replace('uploads/', ''));
    if (upload) return upload;
    const asset = path.startsWith('assets/') && ASSETS[path.replace('assets/', '')];
    if (asset) return svgResponse(svgOf(asset(), 3));

    const size = searchParams.get('d');
    const [pattern, picture] = TABLE.find(([one]) => one.test(path)) ?? [];
    const content = pattern && picture?.(...pattern.exec(path)!.slice(1));
    if (!content || (size && !/^\d{1,4}x\d{1,4}$/.test(size))) {
      return Response.json({ code: 'not_found', message: `No picture "${path}"` }, { status: 404 });
    }
    return svgResponse(svg(content, path, size));
  });
}

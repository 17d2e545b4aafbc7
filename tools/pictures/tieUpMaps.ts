import { createRequire } from 'node:module';
import { feature } from 'topojson-client';
import { BUS_ROUTES, BUS_STOPS } from '../../local/data/busLine';
import { burst, bus } from '../../local/pictures/figures';
import { box, circle, faint, moved, shape, stroke } from '../../local/pictures/shapes';
import { lettering, sheet } from '../../local/pictures/sheet';

const path = (points: number[][]) => `M${points.map((point) => point.map((value) => value.toFixed(1))).join('L')}`;

const ISLAND =
  'M101 6L111 9L118 27L108 40L102 33L97 44L100 52L86 58L84 69L70 76L73 87L58 92L61 103L46 107L42 120L31 113L21 116L23 104L8 98L19 91L6 82L24 77L21 66L38 63L44 52L59 53L63 41L75 43L79 29L89 35L94 24L100 27Z';

/** The island, with the district around one place in full colour. */
export const districtMap = (colour: string, [x, y]: [number, number]) =>
  sheet(
    124,
    126,
    `<clipPath id="land"><path d="${ISLAND}"/></clipPath>`,
    faint(0.9, shape(ISLAND, '#fff')),
    `<g clip-path="url(#land)">${faint(0.35, circle(x, y, 30, colour))}</g>`,
  );

export const islandRoutes = () =>
  sheet(
    74,
    46,
    box(0, 0, 74, 46, '#d5f0f0'),
    moved(-4, -12, shape(ISLAND, '#b5dfb0') + stroke('M106 26Q80 46 62 56T36 104M62 56L28 74', '#ef8a5a', 4), 0.58),
  );

const COLOURS = ['#e4573d', '#2f9468', '#f0a020', '#1f6fc4', '#9a5bc4', '#d9568a', '#1aa0a8'];

/** The bus lines where their stops really are, in a box of 720 by 520. */
function network(withNames: boolean) {
  const placeOf = (id: number) => {
    const { latitude, longitude } = BUS_STOPS.find((stop) => stop.id === id)!;
    return [385 + (longitude - 135.1884) * 4000, 392 - (latitude - 34.6889) * 4860] as [number, number];
  };
  const lines = BUS_ROUTES.map(({ stops }, index) => stroke(path(stops.map(placeOf)), COLOURS[index % 7]!, 5));
  const stops = BUS_STOPS.map(({ id }) => circle(...placeOf(id), 1.7, '#fff'));
  const names = BUS_ROUTES.slice(3).map(({ stops: ids, name }, index) => {
    const [x, y] = placeOf(ids.at(-1)!);
    const look = { size: 12, fill: COLOURS[(index + 3) % 7], outline: '#fff' };
    return lettering(Math.min(x, 672), y - 12, `${index + 4} ${name.ja}`, look);
  });
  return [
    box(0, 0, 720, 520, '#f3f1e4'),
    shape('M0 0H720V150Q520 90 330 140T0 300Z', '#dcebcf'),
    shape('M130 520Q300 500 372 462T470 398T720 330V520Z', '#bfe2f2'),
    ...lines.reverse(),
    ...stops,
    circle(385, 392, 10, '#1b4a86') + circle(385, 392, 6, '#fff'),
    ...(withNames ? names : []),
    withNames ? lettering(404, 416, '元町入口', { size: 14, fill: '#1b4a86', outline: '#fff', anchor: 'start' }) : '',
  ].join('');
}

export const routeMap = () =>
  sheet(
    720,
    520,
    network(true),
    lettering(20, 36, 'コルヴァンバス 路線図', { size: 22, fill: '#1b4a86', anchor: 'start' }),
    ...BUS_ROUTES.slice(0, 3).map(({ name }, index) =>
      lettering(580, 450 + index * 22, `${index + 1} ${name.ja}`, { size: 14, fill: COLOURS[index], outline: '#fff', anchor: 'start' }),
    ), // prettier-ignore
  );

export const routeMapStrip = () =>
  sheet(358, 140, moved(-72, -148, network(false), 0.62), moved(52, 60, bus('#1f5fa8'), 0.5));

export const routeMapCorner = () => sheet(72, 62, moved(-98, -90, network(false), 0.35));

export function fireworksMap() {
  const topology = createRequire(import.meta.url)('world-atlas/countries-50m.json');
  const japan = feature(topology, topology.objects.countries).features.find((one) => 'id' in one && one.id === '392')!;
  const islands = japan.geometry.coordinates.map(([ring]) =>
    shape(path(ring!.map(([x, y]) => [(x! - 127) * 10.4, (46 - y!) * 12.6])), '#27307a'),
  );
  const bursts: [number, number, string][] = [[128, 34, '#f0628a'], [170, 104, '#f0a020'], [92, 108, '#1aa0c8'], [28, 128, '#9a6be0'], [112, 172, '#f0628a']]; // prettier-ignore
  return sheet(210, 200, ...islands, ...bursts.map(([x, y, colour]) => moved(x, y, burst(colour, colour), 0.4)));
}

export const coastCityMap = () =>
  sheet(
    390,
    110,
    box(0, 0, 390, 110, '#cdeaf6'),
    shape('M390 0V110H40Q110 96 150 72T250 44T330 0Z', '#e6f3d4'),
    shape('M200 110L244 72L270 92L306 54L344 88L368 66L390 86V110Z', '#7fbf8a'),
    stroke('M70 110Q150 92 190 70T290 42T372 0', '#fff', 4),
    stroke('M24 26q6 -6 12 0t12 0M56 74q6 -6 12 0t12 0M226 16q6 -6 12 0t12 0', '#fff', 2.5),
    moved(190, 76, shape('M0 0Q-15 -18 -13 -26A13 13 0 0 1 13 -26Q15 -18 0 0Z', '#e4573d') + circle(0, -26, 5, '#fff')),
    lettering(170, 48, 'コルヴィス市', { size: 16, fill: '#1d5f8a', outline: '#fff', anchor: 'end' }),
    lettering(376, 36, '大阪市内へ', { size: 10, fill: '#4b6a55', outline: '#fff', anchor: 'end' }),
  );

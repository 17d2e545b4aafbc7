/*
 * Composes a riverside picture and supplies figures, buildings, vehicles, food and lesson signs to
 * set into pictures, all as strings of SVG markup. `river` takes its colours from the hour, layers
 * sky, skyline, water and banks, and passes the result to `sheet` with the two extra drawings it
 * was given. Pieces with a fixed look are constants, built once when the module loads; those that
 * vary are functions of a colour, a list of places or a shelf position. Most use negative y for
 * height, as their origin lies at the foot.
 */
import { burst, person } from './figures';
import type { Hour } from './lights';
import { towers, tree } from './scenes';
import { at, box, circle, faint, moved, oval, row, shape, stroke, turned } from './shapes';
import { sceneAt, sheet } from './sheet';

/** The tower's district. Figures have their foot at the origin. */

/**
 * The river before the city's skyline, in any proportion. `front` stands on the near bank and `behind` in the sky, both
 * with their origin at the middle of the picture's foot and measured as if it were 160 high.
 */
export function river(width: number, height: number, hour: Hour, front = '', behind = '') {
  // One scene supplies both the colours below and the towers, so skyline and river agree on the
  // hour.
  const scene = sceneAt(hour, 214);
  // `light` colours sky, sun, far bank and water, while `isNight` only switches the two near
  // banks, whose colours are fixed. The view is painted from back to front, so `behind` comes
  // after the sun but before the towers, which may cover it. The glints on the water look
  // scattered but are the same on every call: number 5 starts at x = -290 + 5 × 23 = -175 and y =
  // -63 + 35 % 24 = -52, and is 8 + 5 = 13 long.
  const { light, isNight } = scene;
  // prettier-ignore
  const view =
    box(-300, -160, 600, 160, 'url(#sky)') +
    faint(0.3, circle(120, -122, 22, light.sun)) + circle(120, -122, 12, light.sun) + behind +
    faint(0.55, moved(-300, -70, towers(0, 60, 0, scene), 0.33)) +
    moved(10, -70, towers(0, 11, 0, scene), 0.55) +
    box(-300, -73, 600, 5, light.far) + box(-300, -69, 600, 69, light.water) +
    faint(0.55, row(26, (index) => stroke(`M${-290 + index * 23} ${-63 + ((index * 7) % 24)}h${8 + (index % 4) * 5}`, light.sun, 1))) +
    shape('M-300 -30Q-120 -46 0 -36T300 -38V0H-300Z', isNight ? '#1f3a45' : '#79b872') +
    shape('M-300 -10Q0 -24 300 -8V0H-300Z', isNight ? '#3a4263' : '#eee0c0');
  // The gradient's id has to stay `sky`, since the view fills its first box with `url(#sky)`. Its
  // second stop at .6 ends the fade at y = -64, just below the skyline's foot, so nearly all of it
  // is seen. The last line moves the origin to the middle of the lower edge and scales by height:
  // 1200 by 400 gives (600, 400) and 2.5. The view is 600 units wide, which fills pictures up to
  // 3.75 times as wide as they are high.
  return sheet(
    width,
    height,
    `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="${light.sky[0]}"/><stop offset=".6" stop-color="${light.sky[1]}"/></linearGradient>`,
    moved(width / 2, height, view + front, height / 160),
  );
}

/**
 * Borrows the parameter type of `at`, so whatever `at` accepts as a place works here too. Each
 * place is an argument of its own, not one list.
 */
export const trees = (...places: Parameters<typeof at>[0]) => at(places, tree('#3f9463'));
/**
 * The paler patch belongs to the repeated drawing, so it moves with its tree and stays left of the
 * trunk.
 */
export const cherries = (...places: Parameters<typeof at>[0]) =>
  at(places, tree('#f4b9c6') + circle(-13, -24, 12, '#f8cdd6'));

/**
 * They stand 13 to either side of the origin, so that placing the pair places its middle.
 */
export const couple = moved(-13, 0, person('#e58aa8', '#5b3b2e'), 0.94) + moved(13, 0, person('#3f8f8a'));

// prettier-ignore
export const family =
  moved(-28, 0, person('#4f6fb8')) + moved(0, 0, person('#f7c94b'), 0.62) + moved(28, 0, person('#e5645c', '#5b3b2e'), 0.94) +
  stroke('M4 -26Q14 -60 8 -80', '#fff', 1) + oval(8, -88, 8, 10, '#ef6a5f');

// prettier-ignore
export const runner =
  stroke('M0 -24L-12 -12L-24 -16M0 -24L12 -16L10 0', '#3f4560', 6) + stroke('M4 -46L0 -26', '#f0a83c', 15) +
  stroke('M4 -44L16 -36L24 -44M2 -44L-10 -42L-14 -32', '#f5cfae', 4) + circle(7, -63, 10, '#3a2f33') + circle(9, -60, 8, '#f5cfae');

// prettier-ignore
export const tower =
  box(-30, -14, 60, 14, '#d9cdb6') + box(-15, -104, 30, 92, '#fbf7ee') + box(7, -104, 8, 92, '#e2dacb') +
  row(21, (floor) => box(-13, -100 + floor * 4.1, 26, 2, '#8fb7cc')) + box(-16, -107, 32, 3, '#b7a372') +
  row(6, (pane) => box(-27 + pane * 9.4, -10, 7, 8, '#ffe6a3'));

// prettier-ignore
export const railBridge =
  row(9, (span) => moved(-270 + span * 60, -48, box(-3, 0, 6, 12, '#9aa0ab') + stroke('M0 0Q30 -40 60 0M15 -15V0M30 -20V0M45 -15V0', '#f4f6f8', 1.6))) +
  row(4, (car) => moved(-130 + car * 46, -49, box(0, -14, 44, 13, '#2f6f8f', 3) + box(1, -14, 42, 2.5, '#f4ecd8', 1) + row(5, (pane) => box(3 + pane * 8, -10, 6, 5, '#dff1f7', 1)))) +
  box(-300, -50, 600, 3, '#7d838f');

// prettier-ignore
export const stall = (colour: string) =>
  stroke('M-22 0V-34M22 0V-34', '#a8703c', 2) + moved(0, -4, person(colour), 0.4) + box(-24, -14, 48, 14, '#cf9857', 1) +
  row(7, (index) => circle(-18 + index * 6, -16, 3.2, ['#e5484d', '#f6a03c', '#6aa84f'][index % 3]!)) +
  shape('M-28 -34L0 -50L28 -34Z', '#fffdf6') + row(7, (index) => circle(-24 + index * 8, -34, 4, index % 2 ? '#fffdf6' : colour));

// prettier-ignore
export const canoe = (colour: string) =>
  moved(-10, 8, person('#f7c94b'), 0.4) + moved(12, 6, person('#4f6fb8'), 0.32) +
  shape('M-36 -4Q0 0 36 -4Q26 9 0 9T-36 -4Z', colour) + stroke('M-20 -16L2 10', '#7a5a43', 1.6) + stroke('M-44 10h22M14 11h30', '#fff', 1.2);

// prettier-ignore
export const camp =
  faint(0.16, circle(26, -8, 34, '#ffb04d')) + shape('M-46 0L-16 -46L14 0Z', '#f3dfb4') + shape('M-26 0L-16 -28L-6 0Z', '#e8963c') +
  stroke('M18 1L34 -3M18 -3L34 1', '#7a5a43', 3) + shape('M20 -3Q16 -12 26 -22Q36 -12 32 -3Z', '#ff7a3d') + shape('M23 -3Q22 -9 26 -13Q30 -9 29 -3Z', '#ffe08a') +
  moved(52, 0, person('#5c7abf'), 0.45) + moved(66, 1, person('#f7c94b'), 0.3);

/**
 * Hung high above the foot, which suits the `behind` of `river`. Bursts 0 and 2 are larger (0.62)
 * and centred at y = -118, 1 and 3 smaller (0.46) and at -110; the x values are -112, -50, 12 and
 * 74. With a glow of radius 62 the large ones reach about -156, still inside the height of 160.
 * `join` is needed because an array turned into text would put commas between the drawings.
 */
export const fireworks = ['#ff7b9c', '#ffd166', '#6fe0f0', '#b99bff']
  .map((colour, index) => moved(-112 + index * 62, -118 + (index % 2) * 8, burst(colour), 0.62 - (index % 2) * 0.16))
  .join('');

/**
 * `book` takes the remainder by a literal 7, so a colour added here stays unused until that number
 * changes too. `shelves` steps by 3 along a shelf and by 5 to the next, so seven books in a row
 * all differ. Book 2 on shelf 1 gets place 6 + 5 = 11: colour 4 and height 15 + 3 × 2 = 21, which
 * fits the 27 between shelves.
 */
const SPINES = ['#c9523f', '#3f7fb5', '#e6bd55', '#5d9a58', '#f4ecd8', '#7a5a9a', '#e58aa8'];

/** A wall of shelves, 190 wide, each filled by `goods`. */
export const shelves = (count: number, wood: string, goods: (place: number) => string, apart: number) =>
  row(count, (shelf) =>
    moved(0, 30 + shelf * 27, row(Math.ceil(190 / apart), (index) => moved(index * apart, 0, goods(index * 3 + shelf * 5))) + box(0, 0, 190, 4, wood)),
  ); // prettier-ignore

export const book = (place: number) => box(1, -15 - (place % 4) * 2, 6, 15 + (place % 4) * 2, SPINES[place % 7]!, 1);

/**
 * The crate is painted after the fruit and hides the lower part of the front three. Along a shelf
 * the places rise by 3, so the colours run 0, 3, 2, 1 and neighbours differ.
 */
export const produce = (place: number) =>
  at([[9, -9], [19, -9], [29, -9], [14, -15], [24, -15]], circle(0, 0, 5.5, ['#e5484d', '#f6a03c', '#6aa84f', '#f7d94b'][place % 4]!)) + box(2, -8, 34, 8, '#cf9857', 1); // prettier-ignore

/** Each lies around the origin, about 100 across, with the colour of the cloth under it. */
// prettier-ignore
export const FOODS = {
  fish: ['#bfe0ea', shape('M28 0L52 -18Q46 0 52 18Z', '#d9605a') + shape('M-16 -18Q4 -36 20 -12Z', '#d9605a') + shape('M-48 2Q-14 -38 34 0Q-10 36 -48 2Z', '#ee8378') + shape('M-44 5Q-8 18 28 4Q-10 34 -44 5Z', '#fde6dc') + circle(-32, -3, 4, '#fff') + circle(-32, -3, 2, '#223') + stroke('M-22 -12Q-16 0 -22 10', '#d9605a', 2)],
  meat: ['#e7cfa8', shape('M-44 4Q-46 -30 -6 -28Q46 -34 46 2Q42 32 6 26Q-40 40 -44 4Z', '#fdeee2') + shape('M-38 4Q-40 -24 -6 -22Q40 -28 40 2Q36 25 6 20Q-35 33 -38 4Z', '#c9404a') + stroke('M-26 -6l14 6l10 -12M-12 0l-4 14M8 -12l8 12l14 -4M16 0l-6 12', '#fbd9d2', 2.4)],
  rice: ['#d8dfb4', at([[-20, -6], [0, -16], [20, -6], [0, -2]], circle(0, 0, 19, '#fffef8')) + row(9, (grain) => turned(-26 + grain * 6.5, -10 - ((grain * 7) % 16), grain * 50, oval(0, 0, 3, 1.4, '#e6e0cf'))) + shape('M-42 0H42Q38 32 14 34V40H-14V34Q-38 32 -42 0Z', '#35558f') + stroke('M-36 12H36', '#dfe8f5', 2.5)],
  sake: ['#c9c3e0', shape('M-22 -44H-8V-20Q4 -10 4 0V42H-34V0Q-34 -10 -22 -20Z', '#2f6b4f') + box(-23, -48, 16, 8, '#e6bd55', 2) + box(-29, 4, 28, 30, '#fffaf0') + circle(-15, 19, 8, '#c9523f') + box(12, 16, 32, 26, '#e8c58c', 2) + box(15, 16, 26, 5, '#fdf6e3')],
  vegetable: ['#f3e2b0', circle(-18, -8, 26, '#8cc66a') + stroke('M-18 16V-24M-18 2l-14 -12M-18 -4l14 -12', '#d9efb8', 2.5) + turned(22, -4, 24, shape('M-9 -22H9L0 40Z', '#f0862c') + stroke('M0 -22V-38M0 -22l-8 -13M0 -22l8 -13', '#4f9a4a', 3.5)) + oval(-14, 26, 19, 16, '#e5484d') + stroke('M-22 13l8 3l8 -3M-14 16v-8', '#3f7d3c', 3)],
  fruit: ['#fbe0e4', at([[-20, -6, 1.1], [22, 10, 0.95]], shape('M0 30Q-26 8 -21 -12Q0 -26 21 -12Q26 8 0 30Z', '#e0333f') + shape('M-17 -18L-6 -19L0 -30L6 -19L17 -18L7 -11L0 -6L-7 -11Z', '#4f9a4a') + at([[-11, -2], [0, 3], [11, -2], [-7, 12], [7, 12], [0, 21]], oval(0, 0, 1.2, 2, '#ffe9a8')))],
  egg: ['#cfe3d4', at([[-22, -4], [22, -4]], oval(0, 0, 17, 22, '#e7b57e')) + oval(0, -8, 18, 24, '#fffaf0') + shape('M-46 4H46Q40 38 0 38T-46 4Z', '#b98045') + stroke('M-40 15H40M-30 27H30M-20 6l4 28M0 6V36M20 6l-4 28', '#8f5d2e', 2)],
  kamaboko: ['#b9d3c2', box(-48, 22, 96, 9, '#e2b577', 2) + row(3, (slice) => moved(22 - slice * 22, 22, shape('M-24 0V-18a24 26 0 0 1 48 0V0Z', '#f27d9b') + shape('M-18 0V-18a18 20 0 0 1 36 0V0Z', '#fffdf8')))],
} satisfies Record<string, [cloth: string, drawing: string]>;

/** Each fills a square of 44. */
// prettier-ignore
export const LESSONS = {
  baseball: circle(22, 22, 19, '#8e7842') + circle(22, 22, 17, '#fff') + stroke('M11 10Q21 22 11 34M33 10Q23 22 33 34M11 17l6 -2M12 22h7M11 27l6 2M33 17l-6 -2M32 22h-7M33 27l-6 2', '#c9523f', 1.5),
  football: circle(22, 22, 19, '#8e7842') + circle(22, 22, 17, '#fff') + row(5, (side) => turned(22, 22, side * 72, shape('M0 1L-4.8 6L4.8 6Z', '#8e7842') + shape('M0 0L0 -8L7.6 -2.4Z', '#8e7842') + stroke('M0 -8V-13', '#8e7842', 1.5) + shape('M0 -12L-6 -17H6Z', '#8e7842'))),
  swimming: circle(33, 19, 5, '#8e7842') + stroke('M6 25L24 21L17 11L28 7', '#8e7842', 3.5) + stroke('M3 31q5 -4 9.5 0t9.5 0t9.5 0t9.5 0M3 38q5 -4 9.5 0t9.5 0t9.5 0t9.5 0', '#62a9cf', 2.5),
  athletics: shape('M3 15L14 3L25 15Z', '#c9523f') + stroke('M6 15V41M22 15V41M6 24H22M6 30H14M6 36H14M14 24V41', '#8e7842', 2.2) + stroke('M22 24Q30 24 33 33T42 40', '#62ad79', 3.5),
  art: shape('M22 5C0 5 -2 38 20 40C28 40 22 30 30 29C46 30 44 5 22 5Z', '#d9c391') + circle(12, 25, 3.5, '#c9523f') + circle(14, 15, 3.5, '#fff') + circle(24, 12, 3.5, '#62ad79') + circle(33, 18, 3.5, '#5c7abf'),
  dance: circle(21, 8, 4.5, '#8e7842') + stroke('M20 15L18 26L9 40M18 26L28 30L27 41M20 16L10 18L6 10M20 16L30 19', '#8e7842', 3.2) + stroke('M38 14V4l4 2', '#c9523f', 1.6) + circle(36, 14, 2.6, '#c9523f'),
  ballet: circle(22, 11, 3.6, '#8e7842') + stroke('M22 18Q8 12 19 2M22 18Q36 12 25 2M22 17V42M22 28L32 33L23 35', '#8e7842', 2.2) + shape('M22 22L36 28Q22 32 8 28Z', '#e58aa8'),
  english: box(2, 6, 40, 26, '#8e7842', 7) + shape('M11 31V40L21 31Z', '#8e7842') + stroke('M7 24l4 -11l4 11M8.5 21h5M19 13v11h3a3 3 0 0 0 0 -6h-3h2.500a2.5 2.5 0 0 0 0 -5zM37 15a5 5.5 0 1 0 0 7.5', '#fff', 1.7),
};

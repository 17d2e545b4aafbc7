/*
 * Paints whole landscapes as SVG strings, most of them from fixed coordinates, and pairs them with
 * the place that is painted behind them. A scene function joins its parts from back to front, so a
 * piece further down covers the ones before it. Small figures are drawn around their own foot
 * point and then put in place with `moved` or `at`. `SCENES` offers the results as drawings, and
 * `lowered` wraps such a drawing to make it smaller.
 */
import type { Drawing } from './dishes';
import { blossom, burst, bus, frulan, gull, palm, person } from './figures';
import type { Scene } from './places';
import { at, box, circle, faint, moved, oval, row, shape, stroke, turned } from './shapes';

/** The partners' landscapes. They keep the upper third of the sky free for a title. */

export const tree = (colour: string) => box(-3, -18, 6, 18, '#7a5a43') + circle(0, -32, 20, colour);

/**
 * A line of buildings whose feet stand at `foot`, starting at `from`. They are 31 apart and 28
 * wide, so eight of them from 150 reach 395. It takes nothing from the scene's random generator,
 * so using it leaves later random choices as they were.
 */
export const towers = (from: number, count: number, foot: number, { light, tint }: Scene) =>
  row(count, (index) => {
    // Looks irregular but is fixed by the number: indexes 0 to 3 give 44, 81, 56 and 93. The
    // remainder keeps the height between 44 and 105.
    const height = 44 + ((index * 37) % 62);
    // One strip of windows for every 12 units, less one to keep the foot free. A height of 81
    // gives 5 strips, the last from 56 to 60; the lowest height, 44, still gives 2.
    const windows = row(Math.floor(height / 12) - 1, (floor) => box(5, 8 + floor * 12, 18, 4, light.window));
    // The windows are inside the moved group, so their coordinates count from the building's own
    // top left corner.
    return moved(
      from + index * 31,
      foot - height,
      box(0, 0, 28, height, index % 2 ? light.wall : tint(70), 2) + windows,
    );
  });

/**
 * Drawn around its waterline, with the cabin and funnel at negative heights, so that callers place
 * it by the point where it floats. The hull comes after the cabin and covers its lower edge.
 */
const ferry =
  box(-26, -30, 50, 16, '#fffdf6', 4) +
  row(4, (index) => box(-20 + index * 11, -26, 7, 7, '#6fb4d0', 1)) +
  box(-8, -40, 10, 11, '#e4573d', 2) +
  shape('M-44 -15H48L34 2H-36Z', '#27497a') +
  stroke('M-60 6h40M-6 7h50', '#fff', 2.5);

// prettier-ignore
const island = () =>
  shape('M150 258Q200 196 250 226Q300 172 360 222Q385 230 400 226V258Z', '#3f9a72') +
  faint(0.55, shape('M0 300Q130 276 240 296T400 286V400H0Z', '#8fe6dc')) +
  shape('M0 326Q130 300 250 322T400 314V400H0Z', '#fbe9bd') +
  stroke('M0 324Q130 298 250 320T400 312', '#fff', 6) +
  box(0, 362, 400, 38, '#8b9099') +
  row(7, (index) => box(index * 62, 384, 34, 3, '#fff')) +
  moved(44, 358, palm, 1.25) + moved(352, 356, palm, 0.85) +
  moved(208, 378, bus('#25b5b5'), 1.1) +
  at([[110, 222], [138, 208, 0.8]], gull) +
  at([[18, 378, 1.2], [50, 392, 0.9], [378, 384, 1.1]], blossom('#ef4f5f'));

// prettier-ignore
const harbour = (scene: Scene) =>
  towers(150, 8, 262, scene) +
  moved(56, 272,
    oval(0, 0, 46, 9, '#8b9099') + shape('M-15 0L-9 -84H9L15 0Z', '#fffdf6') + shape('M-13 -24L-11.5 -46H11.5L13 -24Z', '#e4573d') +
    box(-8, -98, 16, 14, '#ffe08a') + shape('M-13 -98L0 -112L13 -98Z', '#e4573d')) +
  moved(316, 304, ferry, 1.1) +
  box(0, 338, 400, 62, '#b9654c') +
  stroke('M0 322H400', '#fff', 3) + row(17, (index) => stroke(`M${index * 25} 322v16`, '#fff', 3)) +
  box(0, 350, 400, 50, '#7d838f') +
  moved(170, 388, bus('#1f5fa8'), 1.25) +
  moved(310, 388, stroke('M0 0V-62', '#e9ecf1', 4) + circle(0, -70, 14, '#1f5fa8') + box(-9, -73, 18, 6, '#fff', 2)) +
  moved(342, 390, person('#f0a83c')) +
  at([[116, 200], [140, 186, 0.8]], gull);

// prettier-ignore
const waterfront = (scene: Scene) =>
  towers(6, 6, 270, scene) +
  stroke('M196 262H400M250 270V204M356 270V204', '#fff', 6) +
  stroke('M196 258Q232 246 250 206Q303 284 356 206Q374 246 400 254', '#fff', 3) +
  moved(270, 310, ferry, 0.9) +
  shape('M0 322Q140 306 260 336T400 334V400H0Z', '#6dbb72') +
  shape('M0 372Q180 344 400 380V400H0Z', '#f1e3c4') +
  at([[30, 346, 1.5], [76, 338, 1.1], [372, 364, 1.4]], tree('#2f8a5b')) +
  moved(160, 382, person('#e5645c')) + moved(186, 384, person('#f7c94b'), 0.65) + moved(212, 382, person('#4f6fb8')) +
  stroke('M192 360Q196 330 190 304', '#fff', 1) + oval(190, 296, 9, 11, '#ef6a5f');

/**
 * The bursts pick from these at random, while the reflections on the water go through them in turn
 * by `index % 5`, so a change in their number has to be made there too.
 */
const SPARKS = ['#ff7b9c', '#ffd166', '#6fe0f0', '#b99bff', '#8cf0a8'];

// prettier-ignore
const fireworks = ({ random }: Scene) =>
  box(0, 0, 400, 400, '#141b40') +
  row(30, () => circle(random.whole(0, 400), random.whole(0, 280), 0.9, '#fff')) +
  ([[200, 232, 1.05], [78, 232, 0.85], [326, 226, 0.9], [36, 112, 0.45], [372, 92, 0.5]] as const)
    .map(([x, y, scale]) => {
      // Picked once for a burst and its trail, so that both have the same colour. The trail rises
      // from 310 and stops 70 scaled units below the centre: for the burst at 232 with scale 1.05
      // that is 305.5, for the one at 112 with scale 0.45 it is 143.5.
      const colour = random.pick(SPARKS);
      return faint(0.4, stroke(`M${x} 310V${y + 70 * scale}`, colour, 1.5)) + moved(x, y, burst(colour), scale);
    })
    .join('') +
  row(14, (index) => moved(index * 29, 318, box(0, -14 - ((index * 17) % 26), 26, 60, '#0b1029') + box(8, -8, 4, 4, '#ffdc8a'))) +
  box(0, 318, 400, 82, '#1f2c5e') +
  faint(0.6, row(16, (index) => stroke(`M${random.whole(20, 350)} ${326 + index * 3}h${random.whole(12, 36)}`, SPARKS[index % 5]!, 2))) +
  shape('M0 384Q200 362 400 384V400H0Z', '#0b1029') +
  moved(186, 392, person('#e58aa8'), 0.85) + moved(212, 392, person('#5c7abf'), 0.92);

// prettier-ignore
const seasideTown = ({ light }: Scene) =>
  shape('M220 258Q290 190 400 186V300Q300 300 220 258Z', '#6dbb86') +
  moved(356, 196, shape('M-8 0L-5 -44H5L8 0Z', '#fff') + shape('M-8 -44L0 -56L8 -44Z', '#f2738c')) +
  row(5, (index) => moved(262 + index * 27, 262 - index * 5 + (index % 2) * 16,
    box(-11, -16, 22, 16, light.wall) + shape('M-15 -16L0 -28L15 -16Z', index % 2 ? '#f2738c' : '#5c8fd0'))) +
  shape('M0 328Q130 302 250 324T400 316V400H0Z', '#fbe9bd') +
  stroke('M0 326Q130 300 250 322T400 314', '#fff', 7) +
  at([[70, 222], [98, 206, 0.8]], gull);

/**
 * Uses the seaside town as its background, so a change to that one shows here too. The middle
 * figure is the largest, stands lowest and is added last, which makes it look nearest.
 */
const sprites = (scene: Scene) =>
  seasideTown(scene) +
  moved(104, 378, frulan('#8fd3f4'), 0.85) +
  moved(300, 380, frulan('#ffe08a'), 0.8) +
  moved(202, 388, frulan('#ffb3c9'), 1.15);

// prettier-ignore
const coast = () =>
  shape('M130 270L232 184L280 224L330 176L400 236V270Z', '#4f9d6e') +
  shape('M110 268Q260 236 400 262V400H210Q230 320 110 268Z', '#9bd07f') +
  stroke('M110 268Q230 320 210 400', '#fbe9bd', 16) +
  row(6, (index) => moved(246 + (index % 3) * 50, 292 + Math.floor(index / 3) * 42,
    box(-15, -18, 30, 20, '#fffaf0') + shape('M-20 -18L0 -33L20 -18Z', index % 2 ? '#e4773d' : '#3f7fb5') + box(-4, -10, 8, 12, '#9fd4e6'))) +
  at([[384, 330], [372, 392, 1.2]], tree('#2f8a5b') + circle(-7, -36, 4, '#f6a03c') + circle(8, -27, 4, '#f6a03c')) +
  moved(76, 338, shape('M-30 0H30L20 12H-22Z', '#e4573d') + shape('M2 -4V-62L32 -4Z', '#fff') + shape('M-3 -4V-48L-26 -4Z', '#ffe08a')) +
  moved(272, 396, person('#f0a83c'), 0.8) + moved(298, 396, person('#3f8f8a'), 0.8) +
  at([[60, 226], [88, 212, 0.8]], gull);

// prettier-ignore
const picnic = () =>
  box(0, 262, 400, 6, '#9aa0ab') +
  row(3, (car) => moved(150 + car * 68, 262, box(0, -26, 64, 25, '#fffdf6', 5) + box(0, -10, 64, 4, '#e5645c') + row(4, (pane) => box(6 + pane * 14, -21, 10, 8, '#6fb4d0', 1)))) +
  at([[40, 306, 2], [372, 310, 1.7]], tree('#f1a7b8')) +
  shape('M110 312H290L326 366H74Z', '#fff') +
  row(5, (index) => stroke(`M${128 + index * 36} 315L${100 + index * 50} 363`, '#f2a4a6', 12)) + stroke('M102 328H298M88 350H312', '#f2a4a6', 8) +
  turned(160, 336, 0, stroke('M-18 -24q18 -34 36 0', '#a8703c', 4) + box(-27, -26, 54, 28, '#cf9857', 6)) +
  at([[226, 342], [256, 346]], shape('M-13 0Q-15 -4 -3 -21Q0 -24 3 -21Q15 -4 13 0Z', '#fffdf6') + box(-5, -9, 10, 9, '#24382f'));

/**
 * `satisfies` checks each entry as a drawing and still keeps the exact keys, so a misspelt
 * `SCENES.name` fails to compile. `fireworks` paints a full square of its own night sky over its
 * place. The "dim" place makes no random calls, so the stars get the generator's first values.
 */
export const SCENES = {
  island: { place: 'water', draw: island },
  harbour: { place: 'water', draw: harbour },
  waterfront: { place: 'water', draw: waterfront },
  fireworks: { place: 'dim', draw: fireworks },
  seasideTown: { place: 'water', draw: seasideTown },
  sprites: { place: 'water', draw: sprites },
  coast: { place: 'water', draw: coast },
  picnic: { place: 'land', draw: picnic },
} satisfies Record<string, Drawing>;

/** A sight made smaller where it stands, so that a title fits above it. */
export const lowered = ({ place, draw }: Drawing, scale = 0.66): Drawing => ({
  place,
  // Keeps the middle line at 200 and brings height 326 down to 376. With 0.66 the shift is 68 and
  // 160.84, so a point at height 60 lands at about 200. The place keeps its full size, since only
  // the motif is wrapped; parts that ran from edge to edge now end at 68 and 332.
  draw: (scene) => moved(200 - 200 * scale, 376 - 326 * scale, draw(scene), scale),
});

/*
 * Builds the backgrounds that motifs are painted on, as SVG markup for a square of 400. A place
 * function takes a `Scene`, layers its parts from back to front and returns a string, to which the
 * caller adds the motif. Place and motif share the scene's random generator, so the calls made
 * here also decide what a motif gets from it later.
 */
import type { Random } from '../data/random';
import type { Light } from './lights';
import { box, circle, faint, row, shape, stroke } from './shapes';

/** What a picture is drawn with. All drawings fill a square of 400 by 400. */
export interface Scene {
  light: Light;
  isNight: boolean;
  /** A shade of the place's own colour, by lightness in percent. */
  tint: (lightness: number) => string;
  /**
   * Stateful: one more or one fewer call in a place changes the choices that come after it, and so
   * the look of existing pictures.
   */
  random: Random;
}

/**
 * `x2="0" y2="1"` turns the gradient from left-to-right into top-to-bottom.
 */
const gradient = (id: string, [top, bottom]: [string, string]) =>
  `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>`;

/**
 * An ellipse as a path, from two half arcs that run the same way round, so that several can be
 * joined into one shape.
 */
const puff = (x: number, y: number, width: number, height: number) =>
  `M${x - width} ${y}a${width} ${height} 0 1 0 ${width * 2} 0a${width} ${height} 0 1 0 ${-width * 2} 0`;

/**
 * The three puffs are one path, so their overlaps are painted once and don't show as denser spots
 * under the opacity.
 */
const cloud = (x: number, y: number) =>
  faint(0.75, shape(puff(x, y, 42, 11) + puff(x - 12, y - 9, 20, 13) + puff(x + 14, y - 6, 16, 10), '#fff'));

function sky({ light, isNight, random }: Scene) {
  const [x, y] = light.sunAt;
  const above = isNight
    ? row(26, () => circle(random.whole(0, 400), random.whole(0, 210), random.pick([0.8, 1.2, 1.8]), '#fff'))
    : cloud(random.whole(60, 180), random.whole(50, 90)) + cloud(random.whole(200, 360), random.whole(95, 130));
  return `${gradient('sky', light.sky)}${box(0, 0, 400, 400, 'url(#sky)')}${faint(0.35, circle(x, y, 46, light.sun))}${circle(x, y, 28, light.sun)}${above}`;
}

const hills = ({ light, random }: Scene) =>
  shape(`M0 262Q70 ${random.whole(170, 215)} 150 246T300 226T400 250V400H0Z`, light.far);

/** Where a motif stands; what it stands on begins at a height of about 300. */
export const PLACES = {
  land: (scene: Scene) =>
    sky(scene) +
    hills(scene) +
    shape('M0 296Q110 268 220 290T400 284V400H0Z', scene.light.near) +
    faint(0.25, shape('M0 344Q120 318 240 342T400 334V400H0Z', '#fff')),

  water: (scene: Scene) =>
    sky(scene) +
    hills(scene) +
    box(0, 256, 400, 144, scene.light.water) +
    faint(
      0.5,
      stroke(
        row(12, () => {
          // A glint starts at 340 at most and is 60 long at most, so it ends within the 400.
          const [x, y] = [scene.random.whole(0, 340), scene.random.whole(266, 392)];
          return `M${x} ${y}h${scene.random.whole(18, 60)}`;
        }),
        scene.light.sun,
        2.5,
      ),
    ),

  town: (scene: Scene) =>
    sky(scene) +
    row(9, (index) => {
      // Houses 42 wide stand 46 apart, from -8 to 402, so the row runs past both edges.
      // Subtracting the height from 300 puts them on one ground line.
      const height = scene.random.whole(50, 150);
      return box(index * 46 - 8, 300 - height, 42, height, scene.light.far, 2);
    }) +
    box(0, 298, 400, 102, scene.isNight ? '#2a2f4c' : '#cfc6b8') +
    faint(0.3, box(0, 298, 400, 8, '#fff')),

  /** Indoors, with a window; the table's top is at 262. */
  table(scene: Scene) {
    const { light, tint } = scene;
    // The window is 138 wide, so 34 and 228 leave the same margin of 34 on the left or on the
    // right.
    const x = scene.random.pick([34, 228]);
    return (
      gradient('sky', light.sky) +
      box(0, 0, 400, 400, tint(scene.isNight ? 30 : 88)) +
      box(x - 7, 33, 152, 174, tint(scene.isNight ? 22 : 97), 6) +
      box(x, 40, 138, 160, 'url(#sky)', 3) +
      shape(`M${x} 172q34 -34 70 -10t68 -6v44H${x}z`, light.far) +
      stroke(`M${x + 69} 40v160M${x} 112h138`, tint(scene.isNight ? 22 : 97), 6) +
      box(0, 262, 400, 138, scene.isNight ? '#7a4f38' : '#c89468') +
      faint(0.35, box(0, 262, 400, 6, '#fff')) +
      faint(0.18, stroke('M0 300h170M210 318h190M30 350h240M300 372h100', '#5a3420', 3))
    );
  },

  /** A dim room, such as a bar or the halls of an aquarium. */
  dim: ({ tint }: Scene) =>
    gradient('sky', [tint(14), tint(32)]) + box(0, 0, 400, 400, 'url(#sky)') + box(0, 312, 400, 88, tint(11)),
};

export type Place = keyof typeof PLACES;

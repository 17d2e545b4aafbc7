/*
 * Composes a face from a few palettes and hair styles, so that a number gives the same face each
 * time. The ground and the hair style come straight from the seed, while skin, hair colour,
 * clothes and glasses come from a generator started with it. Each style returns two layers, which
 * `portrait` puts around the face.
 */
import { randomFrom } from '../data/random';
import { at, box, circle, faint, oval, shape, stroke } from './shapes';

const GROUNDS = ['#f6c7b6', '#bfe0d2', '#f7dc9c', '#c9d5f2', '#e5c8e4', '#cfe3a8', '#f2b7c1', '#b5dbe8'];
const SKINS = ['#f7d9bf', '#efc39d', '#d9a07a', '#f5cfae'];
const HAIRS = ['#2f2a33', '#5b3b2e', '#8a5a3a', '#3a3f55', '#c58a4a'];
const CLOTHES = ['#e5645c', '#3f8f8a', '#4f6fb8', '#f0a83c', '#7a5a9a', '#5d9a58'];

/** Hair behind and before the face. */
const STYLES: ((hair: string) => [behind: string, before: string])[] = [
  (hair) => [
    circle(200, 168, 96, hair),
    shape('M112 176Q116 84 206 84T288 178Q252 168 230 128Q196 172 112 176Z', hair),
  ],
  (hair) => [
    shape('M98 316Q84 76 200 76T302 316Z', hair),
    shape('M118 184Q120 96 200 96T282 184Q268 142 200 138T118 184Z', hair),
  ],
  (hair) => [
    at(
      [
        [200, 74],
        [200, 74],
      ],
      circle(0, 0, 36, hair),
    ) + circle(200, 166, 94, hair),
    shape('M116 172Q128 96 200 96T284 172Q240 152 200 120Q160 152 116 172Z', hair),
  ],
  (hair) => [
    at(
      [
        [104, 214],
        [296, 214],
      ],
      oval(0, 0, 30, 52, hair),
    ) + circle(200, 168, 95, hair),
    shape('M114 180Q112 92 200 92T286 180L262 146H138Z', hair),
  ],
];

/** A friendly face; number 0 is the plain figure of somebody without a picture. */
export function portrait(seed: number): string {
  // Returns before the generator is made, so this figure has nothing random in it.
  if (seed === 0)
    return box(0, 0, 400, 400, '#dfe4ea') + circle(200, 164, 72, '#fff') + oval(200, 372, 128, 104, '#fff');
  const random = randomFrom(seed * 17);
  const skin = random.pick(SKINS);
  // The remainder picks the style, so the seed has to be a whole number that isn't negative. Seeds
  // 5 and 13 both get style 1 and ground 5, and differ by the random picks alone. The order of
  // these picks is part of the result: swapping two would change existing faces.
  const [behind, before] = STYLES[seed % STYLES.length]!(random.pick(HAIRS));
  const clothes = random.pick(CLOTHES);
  return (
    box(0, 0, 400, 400, GROUNDS[seed % GROUNDS.length]!) +
    behind +
    oval(200, 400, 132, 98, clothes) +
    shape('M172 240H228V306Q200 332 172 306Z', skin) +
    circle(200, 190, 80, skin) +
    at(
      [
        [168, 192],
        [232, 192],
      ],
      circle(0, 0, 7, '#33272b'),
    ) +
    faint(
      0.4,
      at(
        [
          [146, 222],
          [254, 222],
        ],
        oval(0, 0, 15, 9, '#f07f74'),
      ),
    ) +
    stroke('M182 226Q200 244 218 226', '#a5493f', 5) +
    before +
    (random.chance(0.3)
      ? `<g fill="none" stroke="#3a3035" stroke-width="5"><circle cx="168" cy="194" r="23"/><circle cx="232" cy="194" r="23"/><path d="M191 194h18"/></g>`
      : '')
  );
}

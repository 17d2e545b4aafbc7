/*
 * Paints a shop in a street as SVG markup, on top of the "town" place that it calls itself, so the
 * caller adds no background. The front, sign, window, door, awning and plants follow from back to
 * front, with colours taken from the scene's tint and time of day.
 */
import { html } from '../page';
import { PLACES, type Scene } from './places';
import { at, box, circle, faint, moved, row, shape, stroke } from './shapes';

/**
 * Its origin is the middle of the pot's foot, so both copies stand on the point they are moved to.
 */
const plant =
  at(
    [
      [-12, -34],
      [12, -34],
      [0, -50],
    ],
    circle(0, 0, 17, '#5f9f68'),
  ) + shape('M-18 -22H18L13 0H-13Z', '#c9714f');

/** The house from the street, its name over the door. */
export function shopFront(scene: Scene, name: string): string {
  const { light, isNight, tint } = scene;
  const glass = isNight ? '#ffdc8a' : light.window;
  // A long name has to fit on the board.
  const size = Math.min(30, Math.floor(270 / name.length));
  // Up to nine characters keep the size of 30; twelve give 22. The baseline lies 0.36 of the size
  // below 121, the board's middle, so letters of any size look centred.
  return (
    PLACES.town(scene) +
    box(46, 70, 308, 260, isNight ? tint(34) : tint(88), 4) +
    box(38, 60, 324, 18, tint(30), 4) +
    box(62, 96, 276, 50, tint(26), 6) +
    html`<text
      x="200"
      y="${121 + size * 0.36}"
      font-family="'Noto Sans JP', 'Hiragino Sans', 'Noto Serif CJK JP', sans-serif"
      font-size="${size}"
      font-weight="700"
      text-anchor="middle"
      fill="#fff8ea"
      >${name}</text
    >` +
    box(70, 196, 140, 104, glass, 3) +
    stroke('M140 196V300M70 240H210', tint(30), 5) +
    faint(0.45, shape('M84 296L128 200H146L102 296Z', '#fff')) +
    box(236, 190, 86, 140, tint(42), 3) +
    box(248, 204, 62, 74, glass, 3) +
    circle(250, 296, 5, '#f0cf80') +
    row(9, (index) => shape(`M${52 + index * 33} 158h33l4 26q-20 14 -38 0z`, index % 2 ? '#fffaf0' : tint(54))) +
    moved(60, 334, plant) +
    moved(346, 336, plant, 1.15) +
    moved(
      168,
      336,
      stroke('M-14 0L0 -48L14 0', '#6b4a38', 5) +
        box(-17, -46, 34, 32, '#2f3a38', 3) +
        stroke('M-9 -36h18M-9 -28h12', '#fff', 2.5),
    )
  );
}

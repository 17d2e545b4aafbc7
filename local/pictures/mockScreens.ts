/*
 * Draws an imitation of an app screen as one SVG sheet, with a coloured title bar on top and a
 * column of text, fields, choices and buttons below. `mockScreen` shares the free height out among
 * the lines, then `draw` turns one line at a time into markup at the height it is given. Later
 * markup covers earlier markup, so the order of the pieces matters.
 */
import { box, circle, shape, stroke } from './shapes';
import { lettering, sheet } from './sheet';

export const INK = '#2c2b2b';

/** One line of a drawn screen. The one that the reader is to press or fill in is `marked`. */
export type Line = [
  kind: 'heading' | 'text' | 'field' | 'choice' | 'button',
  text: string,
  aside?: string,
  marked?: true,
];

const HEIGHTS = { heading: 32, text: 26, field: 50, choice: 50, button: 52 };

export const written = (x: number, y: number, text: string, size: number, fill = INK, weight = 500) =>
  lettering(x, y, text, { size, fill, weight, anchor: 'start' });

function draw([kind, text, aside = '', marked]: Line, y: number, colour: string) {
  const frame = (edge: string) => box(20, y + 4, 318, 40, edge, 7) + box(21, y + 5, 316, 38, '#fff', 6);
  const atRight = (down: number) => lettering(326, y + down, aside, { size: 13, fill: INK, anchor: 'end' });
  // All five drawings are built as plain strings, and `kind` then picks one.
  const drawn = {
    heading: written(20, y + 22, text, 15, INK, 700),
    text: written(20, y + 17, text, 12, '#5f6470') + atRight(17),
    field: frame('#c9ced6') + written(32, y + 29, text, 12, '#7d838f') + atRight(29),
    choice: frame('#c9ced6') + circle(40, y + 24, 8, marked ? colour : '#c9ced6') + circle(40, y + 24, marked ? 3 : 6.5, '#fff') + written(56, y + 29, text, 13) + atRight(29), // prettier-ignore
    button: box(20, y + 4, 318, 40, colour, 20) + lettering(179, y + 29, text, { size: 14 }),
  }[kind];
  return (
    drawn +
    (marked
      ? `<rect x="15" y="${y}" width="328" height="48" rx="10" fill="none" stroke="#ff5a3c" stroke-width="2.5"/>`
      : '')
  );
}

/** A screen of another service, 358 wide, for pages that explain it step by step. */
export function mockScreen(height: number, title: string, colour: string, lines: Line[]) {
  // 48 units above and 8 below stay free. Rows of 32, 26, 50 and 52 on a sheet of 300 leave 300 -
  // 56 - 160 = 84, so 21 for each line. Too many lines make it negative, and the rows move into
  // each other.
  const spare = (height - 56 - lines.reduce((sum, [kind]) => sum + HEIGHTS[kind], 0)) / lines.length;
  let y = 48;
  const body = lines.map((line) => {
    const top = y + spare / 2;
    y += HEIGHTS[line[0]] + spare;
    return draw(line, top, colour);
  });
  return sheet(
    358,
    height,
    box(0, 0, 358, height, '#c9ced6', 12) + box(1, 1, 356, height - 2, '#f7f9fb', 11),
    shape('M0 40V12Q0 0 12 0H346Q358 0 358 12V40Z', colour) + stroke('M24 14l-6 6l6 6', '#fff', 2),
    lettering(179, 25, title, { size: 14 }),
    ...body,
  );
}

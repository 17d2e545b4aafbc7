/** The few SVG shapes that our pictures are made of. */

export const circle = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;

export const oval = (x: number, y: number, width: number, height: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${height}" fill="${fill}"/>`;

export const box = (x: number, y: number, width: number, height: number, fill: string, round = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${round}" fill="${fill}"/>`;

export const shape = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`;

export const stroke = (path: string, colour: string, width = 4) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const moved = (x: number, y: number, content: string, scale = 1) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${content}</g>`;

/** Turned about its own origin, then put in its place. */
export const turned = (x: number, y: number, degrees: number, content: string) =>
  `<g transform="translate(${x} ${y}) rotate(${degrees})">${content}</g>`;

/** Of shapes that don't overlap. A group's own `opacity` can end the app on iOS 16 and 17. */
export const faint = (opacity: number, content: string) =>
  `<g fill-opacity="${opacity}" stroke-opacity="${opacity}">${content}</g>`;

/** The same drawing at each of the places. */
export const at = (places: [x: number, y: number, scale?: number][], content: string) =>
  places.map(([x, y, scale]) => moved(x, y, content, scale)).join('');

/** `count` drawings, each by its number from 0. */
export const row = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');

import { createHash } from 'node:crypto';
import { randomFrom } from '../data/random';
import { html } from '../page';
import type { Drawing } from './dishes';
import { type Hour, LIGHTS } from './lights';
import { PLACES, type Scene } from './places';

/** A picture in the size of the box that shows it, put together from square drawings and lettering. */
export interface Sheet {
  width: number;
  height: number;
  content: string;
}

export const sheet = (width: number, height: number, ...content: string[]): Sheet => ({
  width,
  height,
  content: content.join(''),
});

export const svgOf = ({ width, height, content }: Sheet, scale = 1) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * scale}" height="${height * scale}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

export const sceneAt = (hour: Hour, hue = 204, seed = 1): Scene => ({
  light: LIGHTS[hour],
  isNight: hour === 'night',
  tint: (lightness) => `hsl(${hue} 48% ${lightness}%)`,
  random: randomFrom(seed),
});

/** A drawing in its place, as a square of 400. */
export function view({ place, draw }: Drawing, ...when: Parameters<typeof sceneAt>) {
  const scene = sceneAt(...when);
  return PLACES[place](scene) + draw(scene);
}

type Box = [x: number, y: number, width: number, height: number];

/** Fills a box with a square of 400. `middle` is the square's line that a wide box has in its middle. */
export function framed([x, y, width, height]: Box, square: string, { middle = 230, round = 0 } = {}) {
  const scale = Math.max(width, height) / 400;
  const left = x + (width - 400 * scale) / 2;
  const top = y - Math.min(Math.max(middle * scale - height / 2, 0), 400 * scale - height);
  // Ids count for the whole picture, and every square calls its sky the same.
  const id = `_${createHash('sha256').update([x, y, width, height, square].join()).digest('hex').slice(0, 8)}`;
  const own = square.replace(/(id="|url\(#)/g, `$1${id}`);
  return `<clipPath id="${id}"><rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${round}"/></clipPath><g clip-path="url(#${id})"><g transform="translate(${left} ${top}) scale(${scale})">${own}</g></g>`;
}

/** A sheet that a square fills. */
export const photo = (width: number, height: number, square: string, middle?: number) =>
  sheet(width, height, framed([0, 0, width, height], square, { middle }));

interface Lettering {
  size: number;
  fill?: string;
  /** The widest that it may get: a longer text is set smaller. */
  room?: number;
  anchor?: 'start' | 'middle' | 'end';
  outline?: string;
  serif?: boolean;
  weight?: number;
}

const SANS = "'Noto Sans CJK JP', 'Noto Sans JP', 'Hiragino Sans', sans-serif";
const SERIF = "'Noto Serif CJK JP', 'Noto Serif JP', 'Hiragino Mincho ProN', serif";

/** In characters of full width. */
const lengthOf = (words: string) => [...words].reduce((sum, one) => sum + (one < '\u2000' ? 0.6 : 1), 0);

/** One line of text; `y` is its baseline. */
export function lettering(x: number, y: number, words: string, look: Lettering) {
  const { fill = '#fff', room = Infinity, anchor = 'middle', outline, serif, weight = 700 } = look;
  const size = Math.min(look.size, room / lengthOf(words));
  const line = (paint: string) =>
    `<text x="${x}" y="${y}" font-family="${serif ? SERIF : SANS}" font-size="${size.toFixed(1)}" font-weight="${weight}" text-anchor="${anchor}" ${paint}>${html`${words}`}</text>`;
  // Drawn twice, since the phones' SVG renderers don't know `paint-order`.
  const behind = outline ? line(`stroke="${outline}" stroke-width="${size / 4.5}" stroke-linejoin="round"`) : '';
  return behind + line(`fill="${fill}"`);
}

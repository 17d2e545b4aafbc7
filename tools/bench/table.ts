import type { Figures } from './measure';

/** "app / bare = ratio". Nothing has a ratio to zero. */
function beside(app: number | undefined, bare: number | undefined, digits = 0) {
  if (app === undefined || bare === undefined) return '';
  const both = `${app.toFixed(digits)} / ${bare.toFixed(digits)}`;
  return Number(bare.toFixed(digits)) > 0 ? `${both} = ${(app / bare).toFixed(1)}×` : both;
}

const COLUMNS: Record<string, (app: Figures, bare: Figures) => string> = {
  'mean frame, ms': (app, bare) => beside(app.frame, bare.frame, 1),
  'longest frame, ms': (app, bare) => beside(app.longestFrame, bare.longestFrame),
  'late moving, %': (app, bare) => beside(app.lateMoving, bare.lateMoving),
  'late at rest, %': (app, bare) => beside(app.lateAtRest, bare.lateAtRest),
  'median key, ms': (app, bare) => beside(app.key, bare.key),
  'rows (most)': ({ mounted }) => (mounted.length ? `${mounted[0]} → ${mounted.at(-1)} (${Math.max(...mounted)})` : ''),
  'views held': ({ heldBefore, heldAfter }) => `${heldBefore.views} → ${heldAfter.views}`,
  'heap, MB': ({ heldBefore, heldAfter }) => `${heldBefore.megabytes.toFixed(0)} → ${heldAfter.megabytes.toFixed(0)}`,
  besides: ({ told }) => told.join(', '),
};

const TITLES = [
  'scenario'.padEnd(18),
  ...Object.keys(COLUMNS).map((title) => title.padEnd(title.includes('ms') ? 18 : 0)),
];

/** In Markdown, padded so that it reads in a terminal too. */
const line = (cells: string[]) => `| ${cells.map((cell, index) => cell.padEnd(TITLES[index]!.length)).join(' | ')} |`;

export const tableHead = `${line(TITLES)}\n${line(TITLES.map((title) => '-'.repeat(title.length)))}`;

export const tableRow = (name: string, app: Figures, bare: Figures) =>
  line([name, ...Object.values(COLUMNS).map((cell) => cell(app, bare))]);

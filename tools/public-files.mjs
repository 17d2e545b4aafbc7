// Fills public/ with the files that a browser fetches by itself, outside the bundle. Runs after every install and
// before every command: the packages may come from a cache, with nothing installed.
import { copyFileSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';

mkdirSync('public/fonts', { recursive: true });
const maps = 'node_modules/maplibre-gl/dist';
copyFileSync(`${maps}/maplibre-gl.css`, 'public/maplibre-gl.css');
// Not every server knows ".mjs" for a script, and a browser starts no worker that is sent as anything else.
copyFileSync(`${maps}/maplibre-gl-worker.mjs`, 'public/maplibre-gl-worker.js');

// The Japanese serif fonts come in some 120 pieces a weight: the browser fetches those whose characters it draws. The
// package has one family with weights; the app names each weight as a family, as phones do.
const fonts = 'node_modules/@fontsource/noto-serif-jp';
const families = { 400: 'NotoSerifJP-Regular', 600: 'NotoSerifJP-SemiBold' };
const css = Object.entries(families).map(([weight, family]) =>
  readFileSync(`${fonts}/${weight}.css`, 'utf8')
    .replaceAll(`'Noto Serif JP'`, `'${family}'`)
    .replace(/url\(\.\/files\/([^)]+\.woff2)\) format\('woff2'\)[^;]*/g, (_, file) => {
      copyFileSync(`${fonts}/files/${file}`, `public/fonts/${file}`);
      return `url(${file}) format('woff2')`;
    }),
);
writeFileSync('public/fonts/serif.css', css.join('\n'));

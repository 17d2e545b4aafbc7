// Cuts the icon font and its table of names down to the glyphs that src/components/icons.tsx asks for. Runs after every
// install and before every command; `npm run icons` takes a new icon in while the app is running.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import subsetFont from 'subset-font';

const source = 'node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons';
const target = 'src/components/iconFont';

const asked = new Set(
  Array.from(readFileSync('src/components/icons.tsx', 'utf8').matchAll(/\bicon\('([^']+)'\)/g), ([, name]) => name),
);
// A name that the font doesn't know stays out of the table, and so fails the type check.
const glyphs = Object.entries(JSON.parse(readFileSync(`${source}/glyphmaps/Ionicons.json`, 'utf8'))).filter(([name]) =>
  asked.has(name),
);
const characters = String.fromCodePoint(...glyphs.map(([, codePoint]) => codePoint));

const font = await subsetFont(readFileSync(`${source}/Fonts/Ionicons.ttf`), characters, { targetFormat: 'truetype' });
mkdirSync(target, { recursive: true });
writeFileSync(`${target}/icons.ttf`, font);
writeFileSync(`${target}/glyphs.json`, JSON.stringify(Object.fromEntries(glyphs)));

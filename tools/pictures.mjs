// `npm run pictures -- [word]` draws the pictures that ship with the app, or those with the word in their path.
import { findChromium } from './chromium.mjs';
import { run, setUp } from './setup.mjs';

await setUp({ local: true });
process.env.CHROMIUM_PATH = await findChromium();
await run('npx', ['tsx', 'tools/pictures/make.ts', ...process.argv.slice(2)]).catch(() => process.exit(1));

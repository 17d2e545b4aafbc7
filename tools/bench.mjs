// `npm run bench`: how smoothly the deck follows the finger, beside a card with no app around it.
// `npm run bench -- 500` swipes 500 cards instead of 50.
import { findChromium, run, say, setUp } from './setup.mjs';

await setUp({ local: true });
process.env.CHROMIUM_PATH ??= (await findChromium()) ?? '';
process.env.LOCAL_SERVICES_URL = 'page';

say('Building the app (one to two minutes) …');
await run('npx', ['expo', 'export', '--platform', 'web', '--output-dir', 'dist/web'], { quiet: true });
const bareCard = ['--entry-file', 'tools/bench/bareCard.tsx', '--bundle-output', 'dist/bareCard.js'];
await run('npx', ['expo', 'export:embed', '--platform', 'web', '--dev', 'false', ...bareCard], { quiet: true });

await run('npx', ['tsx', 'tools/bench/deck.ts', ...process.argv.slice(2)]);

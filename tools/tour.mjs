// `npm run tour`: every screen under the iOS and the Android preset, with pictures in test-results/tour/.
// `npm run tour -- ios plan/ search` takes one platform, and the routes whose names hold one of the other words.
import { findChromium } from './chromium.mjs';
import { run, setUp } from './setup.mjs';

await setUp({ local: true });

const words = process.argv.slice(2);
const platforms = words.filter((word) => ['ios', 'android'].includes(word));
const chosen = platforms.length ? ['--selectProjects', ...platforms] : [];
await run('npx', ['jest', '--config', 'tour/jest.config.js', '--verbose', ...chosen], {
  env: {
    TOUR_ROUTES: words.filter((word) => !platforms.includes(word)).join(' '),
    TOUR_PICTURES: 'test-results/tour',
    CHROMIUM_PATH: await findChromium(),
  },
}).catch(() => process.exit(1));

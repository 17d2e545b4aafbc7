// `npm run tour`: every screen under the iOS and the Android preset.
// `npm run tour -- ios plan/ search` takes one platform, and the routes whose names hold one of the other words.
import { run, setUp } from './setup.mjs';

await setUp({ local: true });

const words = process.argv.slice(2);
const platforms = words.filter((word) => ['ios', 'android'].includes(word));
const chosen = platforms.length ? ['--selectProjects', ...platforms] : [];
await run('npx', ['jest', '--config', 'tour/jest.config.js', '--verbose', ...chosen], {
  env: { TOUR_ROUTES: words.filter((word) => !platforms.includes(word)).join(' ') },
}).catch(() => process.exit(1));

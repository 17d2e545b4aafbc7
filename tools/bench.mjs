// `npm run bench`: how smoothly the app follows finger and keys, beside the same gesture on a bare page.
// `npm run bench -- deck` runs the scenarios whose names begin so; `--built` takes the app as it was last exported.
import { existsSync } from 'node:fs';
import { findChromium } from './chromium.mjs';
import { exportWeb, run, say, setUp } from './setup.mjs';

await setUp({ local: true });
process.env.CHROMIUM_PATH = await findChromium();
process.env.LOCAL_SERVICES_URL = 'page';

const names = process.argv.slice(2).filter((word) => word !== '--built');
const isBuilt = process.argv.includes('--built');

if (!isBuilt) {
  say('Building the app (two to four minutes) …');
  await exportWeb({ quiet: true });
}
if (!isBuilt || !existsSync('dist/barePages.js')) {
  const barePages = ['--entry-file', 'tools/bench/barePages.tsx', '--bundle-output', 'dist/barePages.js'];
  await run('npx', ['expo', 'export:embed', '--platform', 'web', '--dev', 'false', ...barePages], { quiet: true });
}

await run('npx', ['tsx', 'tools/bench/run.ts', ...names]).catch(() => process.exit(1));

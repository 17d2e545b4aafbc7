// `npm test`: everything that must hold before a change lands. `npm test -- unit journeys` runs only the named steps.
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { findChromium, run, say, setUp, stop } from './setup.mjs';

process.env.CI ??= 'true';
await setUp({ local: true });

const reports = 'test-results';
rmSync(reports, { recursive: true, force: true });
mkdirSync(reports, { recursive: true });

const expoExport = (platform) =>
  run('npx', ['expo', 'export', '--platform', platform, '--output-dir', `dist/${platform}`], {
    quiet: true,
    // One bundle for every port that the journeys use.
    env: { LOCAL_SERVICES_URL: 'page' },
  });

/** Each step answers with its counts; one that fails without a report counts as one failure. */
const steps = {
  types: () => run('npx', ['tsc', '--noEmit'], { quiet: true }),
  lint: () => run('npx', ['eslint', '.', '--max-warnings', '0'], { quiet: true }),
  web: () => expoExport('web'),
  android: () => expoExport('android'),
  ios: () => expoExport('ios'),
  async unit() {
    const file = `${reports}/unit.json`;
    const args = ['jest', '--maxWorkers=4', '--json', `--outputFile=${file}`];
    const error = await run('npx', args, { quiet: true }).then(
      () => undefined,
      (failure) => failure,
    );
    const { numPassedTests, numFailedTests, numFailedTestSuites, numRuntimeErrorTestSuites } = read(file, error);
    const failed = numFailedTests + numRuntimeErrorTestSuites;
    return { passed: numPassedTests, failed: failed || (numFailedTestSuites ? 1 : 0), error };
  },
  async journeys() {
    const file = `${reports}/journeys.json`;
    const chromium = await findChromium();
    const error = await run('npx', ['playwright', 'test'], {
      quiet: true,
      env: { PLAYWRIGHT_JSON_OUTPUT_NAME: file, ...(chromium && { CHROMIUM_PATH: chromium }) },
    }).then(
      () => undefined,
      (failure) => failure,
    );
    const { stats } = read(file, error);
    return { passed: stats.expected + stats.flaky, failed: stats.unexpected, error };
  },
};

function read(file, error) {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    throw error ?? new Error(`no report in ${file}`);
  }
}

const totals = { passed: 0, failed: 0 };
async function take(name) {
  const began = Date.now();
  const result = await steps[name]().then(
    (value) => (typeof value === 'object' ? value : { passed: 1, failed: 0 }),
    (error) => ({ passed: 0, failed: 1, error }),
  );
  const failed = result.failed || (result.error ? 1 : 0);
  totals.passed += result.passed;
  totals.failed += failed;
  const seconds = Math.round((Date.now() - began) / 1000);
  say(`${failed ? '✗' : '✓'} ${name}: ${result.passed} passed, ${failed} failed (${seconds} s)`);
  if (failed) say(result.error?.output ?? result.error?.message ?? '');
}

const chosen = process.argv.slice(2);
const unknown = chosen.filter((name) => !(name in steps));
if (unknown.length) stop(`Unknown step ${unknown.join(', ')}. There are: ${Object.keys(steps).join(', ')}.`);
const wanted = (names) => names.filter((name) => !chosen.length || chosen.includes(name));

/** Bundles and checks share the machine; the journeys come last and have it to themselves. */
for (const group of [['types', 'lint', 'web'], ['unit', 'android', 'ios'], ['journeys']]) {
  await Promise.all(wanted(group).map(take));
}

say(`\n${totals.passed} passed, ${totals.failed} failed`);
process.exit(totals.failed ? 1 : 0);

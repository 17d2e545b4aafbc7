// `npm test`: everything that must hold before a change lands. `npm test -- unit journeys` runs only the named steps.
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { findChromium } from './chromium.mjs';
import { checkNativeProjects } from './native/checkProjects.mjs';
import { exportWeb, run, say, setUp, stop } from './setup.mjs';

process.env.CI ??= 'true';
await setUp({ local: true });

const reports = 'test-results';
rmSync(reports, { recursive: true, force: true });
mkdirSync(reports, { recursive: true });

/** KB of compressed script that a browser may need before it shows the first card. */
const START_BUDGET = 650;

const quietly = (args, env) => run('npx', args, { quiet: true, env });
const errorOf = (running) =>
  running.then(
    () => undefined,
    (error) => error,
  );

const bundle = (platform) => quietly(['expo', 'export', '--platform', platform, '--output-dir', `dist/${platform}`]);

async function jest(name, ...args) {
  const file = `${reports}/${name}.json`;
  const error = await errorOf(quietly(['jest', ...args, '--json', `--outputFile=${file}`]));
  const { numPassedTests, numFailedTests, numFailedTestSuites, numRuntimeErrorTestSuites } = read(file, error);
  const failed = numFailedTests + numRuntimeErrorTestSuites;
  return { passed: numPassedTests, failed: failed || (numFailedTestSuites ? 1 : 0), error };
}

const browser = async () => ({ CHROMIUM_PATH: await findChromium() });

/** Each step answers with its counts; one that fails without a report counts as one failure. */
const steps = {
  types: () => quietly(['tsc', '--noEmit']),
  lint: () => quietly(['eslint', '.', '--max-warnings', '0']),
  // One bundle for every port that the journeys use.
  web: () => exportWeb({ quiet: true, env: { LOCAL_SERVICES_URL: 'page' } }),
  android: () => bundle('android'),
  ios: () => bundle('ios'),
  native: checkNativeProjects,
  unit: () => jest('unit', '--maxWorkers=3'),
  tour: () => jest('tour', '--config', 'tour/jest.config.js'),
  async start() {
    const output = await quietly(['tsx', 'tools/startSize.ts'], await browser());
    const size = Number(/^\d+$/m.exec(output)?.[0]);
    say(`  ${size} KB of compressed script before the first card (at most ${START_BUDGET})`);
    if (!(size <= START_BUDGET)) throw new Error(output);
  },
  async journeys() {
    const file = `${reports}/journeys.json`;
    const env = { PLAYWRIGHT_JSON_OUTPUT_NAME: file, ...(await browser()) };
    const error = await errorOf(quietly(['playwright', 'test'], env));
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

async function inTurn(...names) {
  for (const name of names) if (!chosen.length || chosen.includes(name)) await take(name);
}

// The tour takes longest but needs only two cores, so it runs beside all the rest. The browser waits for the builds.
const tour = inTurn('tour');
await Promise.all([inTurn('web', 'native'), inTurn('unit', 'types', 'lint'), inTurn('android', 'ios')]);
await inTurn('start', 'journeys');
await tour;

say(`\n${totals.passed} passed, ${totals.failed} failed`);
process.exit(totals.failed ? 1 : 0);

// The browser of the journeys, the bench and whatever is drawn.
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run, say } from './setup.mjs';

/** The files that a shell would find by this name. A shell itself may add a warning, as of a locale that isn't there. */
const inPath = (name) =>
  process.env.PATH.split(delimiter)
    .map((folder) => join(folder, name))
    .filter((file) => existsSync(file));

const works = (command, ...args) =>
  run(command, args, { quiet: true, env: { DEBIAN_FRONTEND: 'noninteractive' } }).then(
    () => true,
    () => false,
  );

async function findInstalled() {
  for (const path of ['chromium', 'chromium-browser', 'google-chrome'].flatMap(inPath)) {
    // Ubuntu's may only tell how to install one.
    if (await works(path, '--version')) return path;
  }
  const { chromium } = await import('@playwright/test');
  const runnersOwn = chromium.executablePath();
  return (await works(runnersOwn, '--version')) ? runnersOwn : undefined;
}

async function installByApt() {
  say('Installing Chromium and fonts for Japanese and emoji …');
  const install = (...packages) => works('apt-get', 'install', '-y', ...packages);
  const fonts = ['fonts-noto-cjk', 'fonts-noto-color-emoji'];
  await works('apt-get', 'update');
  // Ubuntu has no such package, and then none of them is installed.
  if (!(await install('chromium', ...fonts))) await install(...fonts);
  return findInstalled();
}

/** Path of a Chromium; installs one where none is found. */
export async function findChromium() {
  const hasApt = process.getuid?.() === 0 && inPath('apt-get').length > 0;
  const found = process.env.CHROMIUM_PATH || (await findInstalled()) || (hasApt && (await installByApt()));
  if (found) return found;
  say("Installing the test runner's own Chromium …");
  await run('npx', ['playwright', 'install', ...(hasApt ? ['--with-deps'] : []), 'chromium']);
  const installed = await findInstalled();
  if (!installed) throw new Error('Chromium was installed but does not start: see the messages above.');
  return installed;
}

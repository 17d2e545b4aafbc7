// `npm run android` and `npm run ios`: the local services and the native app, from nothing to a running phone.
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { homedir } from 'node:os';
import { join } from 'node:path';
import { firebaseFiles } from './native/firebaseFiles.mjs';
import { APP_PORT, sayHowToSignIn, SERVICES_PORT, startServers } from './servers.mjs';
import { run, say, setUp, stop } from './setup.mjs';

const ask = (command, ...args) => run(command, args, { quiet: true }).catch(() => undefined);

/** The Java that Android Studio brings, where that is installed. */
const studioJavas = [
  ...['/', homedir()].map((folder) => join(folder, 'Applications/Android Studio.app/Contents/jbr/Contents/Home')),
  ...['/opt', '/usr/local', homedir()].map((folder) => join(folder, 'android-studio/jbr')),
];

/** Folder of a Java that can build the app: the chosen one, Android Studio's or the system's. */
async function findJava() {
  const homes = [process.env.JAVA_HOME, ...studioJavas].filter(Boolean);
  for (const java of [...homes.map((home) => join(home, 'bin', 'java')), 'java']) {
    const facts = await ask(java, '-XshowSettings:properties', '-version');
    const [, home] = /java\.home = (.+)/.exec(facts) ?? [];
    const [, version] = /java\.specification\.version = (\d+)/.exec(facts) ?? [];
    // Without the compiler it only runs programs.
    if (version >= 17 && existsSync(join(home, 'bin', 'javac'))) return home;
  }
  return undefined;
}

/** Each finds its tools and a device, or stops with one sentence. */
const prepare = {
  async android() {
    const usual = ['Library/Android/sdk', 'Android/Sdk'].map((folder) => join(homedir(), folder));
    const adbOf = (sdk) => join(sdk, 'platform-tools', 'adb');
    const sdk = [process.env.ANDROID_HOME, process.env.ANDROID_SDK_ROOT, ...usual].find(
      (folder) => folder && existsSync(adbOf(folder)),
    );
    if (!sdk) stop('No Android SDK was found: install Android Studio, or set ANDROID_HOME to the folder of your SDK.');
    process.env.ANDROID_HOME = sdk;

    const java = await findJava();
    if (!java) stop('No Java 17 was found: install Android Studio, which brings its own, or set JAVA_HOME to a JDK.');
    process.env.JAVA_HOME = java;

    const devices = (await ask(adbOf(sdk), 'devices'))?.match(/^\S+(?=\s+device$)/gm);
    if (!devices) stop('No Android device was found: start an emulator, or plug in a phone with USB debugging on.');
    // On the phone 127.0.0.1 is the phone itself, until these ports lead here.
    for (const device of devices) {
      for (const port of [SERVICES_PORT, APP_PORT]) {
        const answer = await ask(adbOf(sdk), '-s', device, 'reverse', `tcp:${port}`, `tcp:${port}`);
        if (answer === undefined)
          stop(`${device} can't be led to port ${port}: connect it again, and allow debugging.`);
      }
    }
  },
  async ios() {
    if (process.platform !== 'darwin') stop('The iOS app can be built only on a Mac.');
    const simulators = await ask('xcrun', 'simctl', 'list', 'devices', 'available');
    if (!simulators) {
      stop(
        'No Xcode was found: install it and open it once, or choose it by "sudo xcode-select -s /Applications/Xcode.app".',
      );
    }
    if (!simulators.includes('iPhone')) stop("No iPhone simulator was found: add one in Xcode's settings.");
    if (!(await ask('pod', '--version'))) stop('No CocoaPods was found: install it with "brew install cocoapods".');
  },
};

/** Expo makes the native project where there is none. One that was made of other values or packages goes. */
async function removeOutdated(project) {
  const { getConfig } = createRequire(import.meta.url)('expo/config');
  const { exp } = getConfig(process.cwd());
  const madeOf = JSON.stringify([{ ...exp, extra: undefined }, readFileSync('node_modules/.installed-for', 'utf8')]);
  const mark = `.expo/${project}-made-of.json`;
  if (existsSync(mark) && readFileSync(mark, 'utf8') !== madeOf) rmSync(project, { recursive: true, force: true });
  mkdirSync('.expo', { recursive: true });
  writeFileSync(mark, madeOf);
}

const [platform, ...options] = process.argv.slice(2);
if (APP_PORT !== 8081) stop('The native app looks for its bundler at port 8081: leave APP_PORT unset.');
await prepare[platform]();
await setUp();
Object.assign(process.env, firebaseFiles('.expo/firebase'));
await removeOutdated(platform);
await startServers(platform);

say('Building the app (the first time takes ten minutes or more) …');
await run('npx', ['expo', `run:${platform}`, '--no-bundler', ...options], {
  env: { REACT_NATIVE_PACKAGER_HOSTNAME: '127.0.0.1' },
}).catch(() => {
  say('The app did not build: see the messages above.');
  process.exit(1);
});
await sayHowToSignIn();

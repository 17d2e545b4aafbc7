// `npm run reset`: the local services forget everything that was changed and start with fresh data.
import { existsSync, readFileSync, rmSync } from 'node:fs';
import { RUNNING } from './servers.mjs';
import { say, stop } from './setup.mjs';

/** After a crash the file is still there. */
const isRunning =
  existsSync(RUNNING) &&
  (await fetch(readFileSync(RUNNING, 'utf8')).then(
    () => true,
    () => false,
  ));
if (isRunning) stop('The local services are running and would write their data again. End "npm start" first.');

rmSync('.local', { recursive: true, force: true });
say('The local data is fresh again: sign in anew after "npm start".');

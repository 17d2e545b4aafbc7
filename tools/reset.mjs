// `npm run reset`: the local services forget everything that was changed and start with fresh data.
import { rmSync } from 'node:fs';

rmSync('.local', { recursive: true, force: true });
console.log('The local data is fresh again. Restart "npm start" if it is running, and sign in anew.');

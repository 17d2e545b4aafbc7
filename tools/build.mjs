// `npm run build`: the web app as it is published, in dist/web, with the build values of .env.
import { exportWeb, setUp, stop } from './setup.mjs';

await setUp();
await exportWeb().catch(({ output, message }) => stop(output || message));

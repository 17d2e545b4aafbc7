// `npm start`: the local services and the app, from nothing to one address to open.
import { sayHowToSignIn, startServers } from './servers.mjs';
import { say, setUp } from './setup.mjs';

await setUp();
const app = await startServers();

say('Building the app (the first time takes about a minute) …');
const page = await (await fetch(app)).text();
const script = /<script src="([^"]+)"/.exec(page)?.[1];
if (script) {
  const bundle = await fetch(new URL(script.replaceAll('&amp;', '&'), app));
  await bundle.arrayBuffer();
  if (!bundle.ok) say('The app did not build: see the messages above. It is built again when you save a file.');
}
say(`\n  Open     ${app}`);
await sayHowToSignIn();

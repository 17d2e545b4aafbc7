// `npm start`: the local services and the app, from nothing to one address to open.
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { say, setUp, stop } from './setup.mjs';

const SERVICES_PORT = Number(process.env.PORT ?? 9300);
const APP_PORT = Number(process.env.APP_PORT ?? 8081);

await setUp();
for (const port of [SERVICES_PORT, APP_PORT]) {
  if (!(await isFree(port))) {
    stop(
      `Port ${port} is in use. Stop what runs there, or choose others: PORT=${SERVICES_PORT + 100} APP_PORT=${APP_PORT + 100} npm start`,
    );
  }
}

const children = [];
function start(command, args, env) {
  // A group of its own, so that everything it starts in turn ends with it.
  const child = spawn(command, args, {
    stdio: ['ignore', 'pipe', 'inherit'],
    detached: true,
    env: { ...process.env, ...env },
  });
  child.on('exit', (code) => end(code ?? 0));
  children.push(child);
  return child;
}

let ending = false;
function end(code) {
  if (ending) return;
  ending = true;
  for (const child of children) {
    try {
      process.kill(-child.pid);
    } catch {
      // It has ended already.
    }
  }
  process.exit(code);
}
process.on('SIGINT', () => end(0));
process.on('SIGTERM', () => end(0));

const services = `http://127.0.0.1:${SERVICES_PORT}`;
if (process.env.LOCAL_SERVICES_URL) process.env.LOCAL_SERVICES_URL = services;
say('Starting the local services …');
start('npx', ['tsx', 'local/server.ts'], { PORT: String(SERVICES_PORT) });
start('npx', ['expo', 'start', '--localhost', '--port', String(APP_PORT)], {
  BROWSER: 'none',
  EXPO_NO_DEPENDENCY_VALIDATION: '1',
});

const app = `http://127.0.0.1:${APP_PORT}`;
await answers(`${services}/dev/health`);
await answers(app);
say('Building the app (the first time takes about a minute) …');
const page = await (await fetch(app)).text();
const script = /<script src="([^"]+)"/.exec(page)?.[1];
if (script) {
  const bundle = await fetch(new URL(script.replaceAll('&amp;', '&'), app));
  await bundle.arrayBuffer();
  if (!bundle.ok) say('The app did not build: see the messages above. It is built again when you save a file.');
}
const { accounts } = await (await fetch(`${services}/dev/accounts`)).json();
say(`
  Open     ${app}
  E-mail   ${accounts[0].email}
  Password ${accounts[0].password}

  Ctrl-C stops everything. "npm run reset" starts over with fresh data.
`);

function isFree(port) {
  return new Promise((resolve) => {
    const probe = createServer()
      .once('error', () => resolve(false))
      .once('listening', () => probe.close(() => resolve(true)))
      .listen(port, '127.0.0.1');
  });
}

async function answers(url) {
  for (;;) {
    if (
      await fetch(url).then(
        () => true,
        () => false,
      )
    )
      return;
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
}

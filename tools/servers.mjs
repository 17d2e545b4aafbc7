// The local services and the bundler, which run until the command that started them ends.
import { spawn } from 'node:child_process';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:net';
import { say, stop } from './setup.mjs';

export const SERVICES_PORT = Number(process.env.PORT ?? 9300);
export const APP_PORT = Number(process.env.APP_PORT ?? 8081);

const services = `http://127.0.0.1:${SERVICES_PORT}`;

/** While the services run, their address: `npm run reset` would be undone by what they write next. */
export const RUNNING = '.local/running';

/** Gives the bundler's address once both answer. `phone`: the platform whose app needs the bundler at its usual port. */
export async function startServers(phone) {
  const command = phone ? `npm run ${phone}` : `APP_PORT=${APP_PORT + 100} npm start`;
  for (const port of [APP_PORT, SERVICES_PORT]) {
    if (await isFree(port)) continue;
    const choice = phone && port === APP_PORT ? '.' : `, or choose others: PORT=${SERVICES_PORT + 100} ${command}`;
    stop(`Port ${port} is in use. Stop what runs there${choice}`);
  }

  if (process.env.LOCAL_SERVICES_URL) process.env.LOCAL_SERVICES_URL = services;
  say('Starting the local services …');
  start('npx', ['tsx', 'local/server.ts'], { PORT: String(SERVICES_PORT) });
  start('npx', ['expo', 'start', '--localhost', '--port', String(APP_PORT)], {
    BROWSER: 'none',
    EXPO_NO_DEPENDENCY_VALIDATION: '1',
  });

  const app = `http://127.0.0.1:${APP_PORT}`;
  await answers(`${services}/dev/health`);
  mkdirSync('.local', { recursive: true });
  writeFileSync(RUNNING, services);
  process.on('exit', () => rmSync(RUNNING, { force: true }));
  await answers(app);
  return app;
}

export async function sayHowToSignIn() {
  const { accounts } = await (await fetch(`${services}/dev/accounts`)).json();
  say(`  E-mail   ${accounts[0].email}
  Password ${accounts[0].password}

  Ctrl-C stops everything. "npm run reset" starts over with fresh data.
`);
}

const children = [];
function start(command, args, env) {
  // A group of its own, so that everything it starts in turn ends with it.
  const child = spawn(command, args, {
    stdio: ['ignore', 'pipe', 'inherit'],
    detached: true,
    env: { ...process.env, ...env },
  });
  // Expo tells of a failed build here, among much else. What nobody reads would fill the pipe and hold the bundler up.
  child.stdout.on('data', (text) => /ERROR|Bundling failed/.test(text) && process.stderr.write(text));
  child.on('exit', (code) => process.exit(code ?? 0));
  children.push(child);
  return child;
}

// However this ends, an error of its own included.
process.on('exit', () => {
  for (const child of children) {
    try {
      process.kill(-child.pid);
    } catch {
      // It has ended already.
    }
  }
});
// Ctrl-C, `kill`, and a terminal that is closed.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(0));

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

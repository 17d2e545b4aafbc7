import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import type { Socket } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { remoteControl } from './remote';

export type Services = Awaited<ReturnType<typeof launchServices>>;

/**
 * For tests: the local services on a free port, with a state of their own that `stop` deletes. `data` is a module that
 * runs in their process before they start, and may add to their tables and their state.
 */
export async function launchServices({ data }: { data?: string } = {}) {
  const folder = mkdtempSync(join(tmpdir(), 'local-services-'));
  const env = { ...process.env, PORT: '0', LOCAL_STATE: join(folder, 'state.json') };
  const command = ['--require', 'tsx/cjs', ...(data ? ['--require', data] : []), 'local/server.ts'];

  async function launch() {
    const child = spawn(process.execPath, command, { env, stdio: ['ignore', 'pipe', 'inherit', 'ipc'] });
    const ended = once(child, 'exit');
    const [line] = await Promise.race([once(child.stdout!, 'data'), ended]);
    const url = /http:\S+/.exec(String(line))?.[0];
    if (!url) throw new Error('The local services did not start: see their messages above.');
    env.PORT = new URL(url).port;
    // Services that nobody stops, as after a timeout, don't keep this process alive: they end when its channel closes.
    for (const handle of [child, child.channel, child.stdout as Socket]) handle?.unref();
    const end = async (signal: NodeJS.Signals = 'SIGTERM') => {
      child.ref();
      child.kill(signal);
      await ended;
    };
    return { url, end };
  }

  let running = await launch();
  return {
    ...remoteControl(running.url),
    /** With "SIGKILL" they get no time to tidy up, as in a crash. */
    async restart(signal?: NodeJS.Signals) {
      await running.end(signal);
      running = await launch();
    },
    async stop() {
      await running.end();
      rmSync(folder, { recursive: true });
    },
  };
}

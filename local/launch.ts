import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** For tests: the local services on a free port, with a state of their own that `stop` deletes. */
export async function launchServices() {
  const folder = mkdtempSync(join(tmpdir(), 'local-services-'));
  const env = { ...process.env, PORT: '0', LOCAL_STATE: join(folder, 'state.json') };

  async function launch() {
    const child = spawn(process.execPath, ['--import', 'tsx', 'local/server.ts'], {
      env,
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    const [line] = await once(child.stdout, 'data');
    const url = /http:\S+/.exec(String(line))?.[0] ?? '';
    env.PORT = new URL(url).port;
    const end = async () => {
      const ended = once(child, 'exit');
      child.kill('SIGTERM');
      await ended;
    };
    return { url, end };
  }

  let running = await launch();
  return {
    url: running.url,
    async restart() {
      await running.end();
      running = await launch();
    },
    async stop() {
      await running.end();
      rmSync(folder, { recursive: true });
    },
  };
}

import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { NativeModules } from 'react-native';
import { N, power } from './identity/srp';

declare const nodeFetch: typeof fetch;

type Numbers<Name extends string> = Record<Name, string>;
const big = (hex: string) => BigInt(`0x${hex}`);

/** What the identity client's native module does on phones: arithmetic on hexadecimal numbers. */
const nativeArithmetic = {
  computeModPow: async ({ base, exponent, divisor }: Numbers<'base' | 'exponent' | 'divisor'>) =>
    power(big(base), big(exponent), big(divisor)).toString(16),
  async computeS({ a, g, k, x, b, u }: Numbers<'a' | 'g' | 'k' | 'x' | 'b' | 'u'>) {
    const known = (big(k) * power(big(g), big(x))) % N;
    return power(big(b) + N - known, big(a) + big(u) * big(x)).toString(16);
  },
};

/**
 * For tests, which name `local/testEnvironment.js` as their environment: the local services on a free port, with a
 * state of their own that `stop` deletes.
 */
export async function startServices() {
  globalThis.fetch = nodeFetch;
  NativeModules.AmplifyRTNCore = nativeArithmetic;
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

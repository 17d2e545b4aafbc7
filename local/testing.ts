import { NativeModules } from 'react-native';
import { N, power } from './identity/srp';
import { launchServices, type Services } from './launch';

declare const nodeFetch: typeof fetch;

type Numbers<Name extends string> = Record<Name, string>;
const big = (hex: string) => BigInt(`0x${hex}`);

/** What Amplify's native module does on phones: arithmetic on hexadecimal numbers. */
const nativeArithmetic = {
  computeModPow: async ({ base, exponent, divisor }: Numbers<'base' | 'exponent' | 'divisor'>) =>
    power(big(base), big(exponent), big(divisor)).toString(16),
  async computeS({ a, g, k, x, b, u }: Numbers<'a' | 'g' | 'k' | 'x' | 'b' | 'u'>) {
    const known = (big(k) * power(big(g), big(x))) % N;
    return power(big(b) + N - known, big(a) + big(u) * big(x)).toString(16);
  },
};

/** The local services for unit tests, which name `local/testEnvironment.js` as their environment. */
export function startServices() {
  globalThis.fetch = nodeFetch;
  NativeModules.AmplifyRTNCore = nativeArithmetic;
  return launchServices();
}

/** Services that run as long as a test file does. Gives their `as`, which may be called before they have started. */
export function backendForTests(): Services['as'] {
  let services: Services;
  beforeAll(async () => void (services = await startServices()), 30_000);
  afterAll(() => services.stop());
  return (email) => {
    let account: ReturnType<Services['as']> | undefined;
    return (operation, ...args) => (account ??= services.as(email))(operation, ...args);
  };
}

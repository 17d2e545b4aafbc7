/*
 * Drives the local services over HTTP and hands back parsed JSON. Mail lookups, faults, sign-ins
 * and backend calls all go through one sender, which rejects unless the status is 200 to 299. For
 * a backend call, the account's tokens come first, then the operation's parameter list decides
 * where each argument travels.
 */
import type { AnyCall, Operation } from '@/api/operation';
import type { Fault } from './faults';
import type { Mail } from './identity/accounts';
import { DEMO_PASSWORD, POOLS } from './identity/pools';

interface Tokens {
  IdToken: string;
  AccessToken: string;
  RefreshToken: string;
}

/** What tests do to running services from outside the app. */
export function remoteControl(url: string) {
  async function send(path: string, options?: RequestInit) {
    const response = await fetch(url + path, options);
    const { ok, status } = response;
    // The status is attached to the error so that a test can check a refusal without parsing its
    // message.
    if (!ok) throw Object.assign(new Error(`${status} for ${path}: ${await response.text()}`), { status });
    return response.json();
  }

  async function tokensOf(email: string, password = DEMO_PASSWORD): Promise<Tokens> {
    const { AuthenticationResult } = await send('/identity', {
      method: 'POST',
      headers: { 'x-amz-target': 'AWSCognitoIdentityProviderService.InitiateAuth' },
      body: JSON.stringify({
        AuthFlow: 'USER_PASSWORD_AUTH',
        ClientId: POOLS.email.clientId,
        AuthParameters: { USERNAME: email, PASSWORD: password },
      }),
    });
    return AuthenticationResult;
  }

  return {
    url,
    tokensOf,
    /** The newest mail to an address. */
    mail: async (to: string): Promise<Mail & { link: string }> =>
      (await send(`/dev/mails?${new URLSearchParams({ to })}`))[0],
    fault: async (fault: Fault) => void (await send('/dev/faults', { method: 'POST', body: JSON.stringify(fault) })),
    endFaults: async () => void (await send('/dev/faults', { method: 'DELETE' })),

    /**
     * Asks the backend as that account: `as('hana@example.com')(followOperations.follow, { user_id: 3 })`. A refusal
     * rejects with its `status`.
     */
    as(email: string) {
      let tokens: Promise<Tokens> | undefined;
      return async <Call extends AnyCall>(operation: Operation<Call>, ...args: Parameters<Call>) => {
        // Keeps the promise, not the tokens, so calls made at the same time share one sign-in. A
        // failed sign-in is kept as well, so trying again takes a new `as(email)`.
        const { IdToken } = await (tokens ??= tokensOf(email));
        const { path, body } = onTheWire(operation, args);
        const headers = { authorization: `Bearer ${IdToken}` };
        return (await send(`/ja${path}`, { method: operation.method, headers, body })) as ReturnType<Call>;
      };
    },
  };
}

function onTheWire({ path, parameters }: Operation, args: unknown[]) {
  const query = new URLSearchParams();
  let form: FormData | undefined;
  let json: string | undefined;
  // Arguments pair with parameters by position, and an undefined one is left out. With the path
  // `/x/{id}` and a path parameter `id`, the argument 100 gives `/x/100?`; the question mark stays
  // even when the query is empty.
  for (const [index, { name, in: place }] of parameters.entries()) {
    const value = args[index];
    if (value === undefined) continue;
    if (place === 'path') path = path.replace(`{${name}}`, encodeURIComponent(String(value)));
    if (place === 'query') query.append(name, String(value));
    if (place === 'form') (form ??= new FormData()).append(name, value as string);
    if (place === 'body') json = JSON.stringify(value);
  }
  return { path: `${path}?${query}`, body: form ?? json };
}

import { AxiosError, type AxiosResponse } from 'axios';
import * as client from '@/api/client';

/** A reply with only the fields that the test is about. The backend may send null for any. */
type Sketch<T> = T extends object ? { [Key in keyof T]?: Sketch<T[Key]> | null } : T;

/** An operation as a function from its arguments to the reply's body. */
type Answer<Call> = Call extends (...args: infer Args) => Promise<AxiosResponse<infer Body>>
  ? (...args: Args) => Sketch<Body> | Promise<Sketch<Body>>
  : never;

type Api = client.ApiClientSet;
type Answers = { [Group in keyof Api]?: { [Name in keyof Api[Group]]?: Answer<Api[Group][Name]> } };
type Backend = { [Group in keyof Api]: { [Name in keyof Api[Group]]: jest.MockedFunction<Answer<Api[Group][Name]>> } };

/** An object whose members are made when they are first asked for. */
function onDemand<T>(make: (name: string) => T): Record<string, T> {
  return new Proxy<Record<string, T>>({}, { get: (made, name: string) => (made[name] ??= make(name)) });
}

/**
 * Takes the backend's place until the next call. Every operation of what it gives is a Jest mock that answers with the
 * reply's body; one that was given no answer fails with status 500.
 */
export function fakeBackend(answers: Answers = {}): Backend {
  const given = answers as Record<string, Record<string, () => unknown> | undefined>;
  const unanswered = () => Promise.reject(httpError(500));
  const backend = onDemand((group) =>
    onDemand((name) => jest.fn<unknown, unknown[]>(given[group]?.[name] ?? unanswered)),
  );
  const api = onDemand((group) =>
    onDemand((name) => async (...args: unknown[]) => ({ status: 200, data: await backend[group]![name]!(...args) })),
  );
  jest.spyOn(client, 'create').mockReturnValue(api as unknown as Api);
  return backend as unknown as Backend;
}

/** What a request fails with when the backend answers with this status. */
export const httpError = (status: number, data: unknown = {}) =>
  new AxiosError(`Request failed with status code ${status}`, undefined, undefined, undefined, {
    status,
    data,
  } as AxiosResponse);

/** Node's own, which runs under Jest's fake timers too. */
const { setImmediate } = jest.requireActual<typeof import('node:timers')>('node:timers');

/**
 * Holds back the answer to the operation's next call; several holds take the calls in turn. `answer` and `fail` end
 * once the app has dealt with them. With a screen on: `await act(() => held.answer(…))`.
 */
export function hold<Reply>(operation: jest.MockInstance<Reply, any>) {
  let resolve!: (body: Awaited<Reply>) => void;
  let reject!: (error: unknown) => void;
  const reply = new Promise<Awaited<Reply>>((...ends) => ([resolve, reject] = ends));
  operation.mockReturnValueOnce(reply as Reply);
  const settled = () => new Promise<void>((done) => setImmediate(done));
  return {
    answer: (body: Awaited<Reply>) => (resolve(body), settled()),
    fail: (error: unknown = httpError(500)) => (reject(error), settled()),
  };
}

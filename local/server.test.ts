/** @jest-environment ./local/testEnvironment.js */
import { readFileSync } from 'node:fs';
import { connect } from 'node:net';
import { spotOperations } from '@/api/operations/spot';
import { settingNames } from '@/platform/settingNames';
import type { Services } from './launch';
import { startServices } from './testing';

let services: Services;

// One running server serves all the tests here, so what one test stores is there for the next.
// Starting gets 30 seconds instead of Jest's default limit.
beforeAll(async () => {
  services = await startServices();
}, 30_000);
// A fault set without `times`, as in the stream test, would otherwise reach into the next test.
afterEach(() => services.endFaults());
afterAll(() => services.stop());

interface Raw {
  headers?: Record<string, string | number>;
  body?: string;
}

/** Sends what no client would, and tells the answer's status. */
function statusOf(line: string, { headers, body = '' }: Raw) {
  // A case's own headers come last and so replace these, which is how a row can send a strange
  // host or a wrong length. The length counts characters, which equals bytes only while the bodies
  // are plain ASCII.
  const fields = { host: '127.0.0.1', connection: 'close', 'content-length': body.length, ...headers };
  const head = Object.entries(fields).map(([name, value]) => `${name}: ${value}`);
  const socket = connect(Number(new URL(services.url).port), '127.0.0.1');
  socket.write([`${line} HTTP/1.1`, ...head, '', body].join('\r\n'));
  // When more is announced than sent, such as 500 for the 7 characters of "cut off", closing our
  // side tells the server that the rest won't come.
  if (fields['content-length'] > body.length) socket.end();
  // The first chunk is enough, as it begins with the status line: "HTTP/1.1 404 Not Found" splits
  // at its spaces, and the second piece gives 404.
  return new Promise((resolve) => socket.once('data', (data) => resolve(Number(String(data).split(' ')[1]))));
}

const identity = (operation: string) => ({ 'x-amz-target': `Identity.${operation}` });
const signInLeadingTo = (redirect_uri: string) =>
  `GET /oauth2/authorize?${new URLSearchParams({ person: 'gina@google.example', redirect_uri })}`;
const FAULT = '{"kind":"fail"}';

test.each<[string, Raw, number]>([
  ['GET //', {}, 404],
  ['GET /%E0%A4%A', {}, 400],
  ['GET /dev/health', { body: 'x' }, 400],
  ['GET /dev/health', { headers: { host: 'a b' } }, 400],
  ['TRACE /', {}, 400],
  ['POST /identity', { headers: { 'content-length': 500 }, body: 'cut off' }, 400],
  ['POST /identity', { headers: identity('SignUp'), body: '{' }, 400],
  ['POST /identity', { headers: identity('SignUp'), body: 'null' }, 400],
  ['POST /identity', { headers: identity('InitiateAuth'), body: '{"AuthFlow":1}' }, 400],
  ['POST /google.firestore.v1.Firestore/Listen/channel', { body: 'count=1&req0___data__={' }, 400],
  ['POST /dev/faults', { body: '{"kind":"fail","path":5}' }, 400],
  ['GET /dev/mails', { headers: { host: 'localhost:9300' } }, 200],
  ['GET /dev/mails', { headers: { host: '127.0.0.1.other.example' } }, 403],
  ['POST /dev/faults', { headers: { origin: 'https://other.example' }, body: FAULT }, 403],
  ['POST /dev/faults', { headers: { origin: 'null' }, body: FAULT }, 403],
  [signInLeadingTo('didoreva://signin'), {}, 302],
  [signInLeadingTo('http://localhost:8081/'), {}, 302],
  [signInLeadingTo('https://other.example/'), {}, 400],
  [signInLeadingTo('http://localhost@other.example/'), {}, 400],
])('%s with %j gets %i, and the services go on', async (line, raw, status) => {
  expect(await statusOf(line, raw)).toBe(status);
  // A sign-in after each row shows that the odd request didn't bring the process down.
  await services.tokensOf('demo@example.com');
});

// A process can't react to SIGKILL, so nothing can be saved on the way out. The mail is found
// again only if it was stored by the time the 200 arrived.
test('a sign-up that was acknowledged outlasts a crash', async () => {
  const body = JSON.stringify({ ClientId: 'emailclient', Username: 'late@example.com', Password: 'trip2027' });
  expect(await statusOf('POST /identity', { headers: identity('SignUp'), body })).toBe(200);
  await services.restart('SIGKILL');
  expect(await services.mail('late@example.com')).toMatchObject({ purpose: 'signUp' });
}, 30_000);

// "drop" cuts the connection before the request is handled, "lose" afterwards, so only the second
// memo is written. Both rows use spot 100, so "drop" has to run first to find no memo. `times: 1`
// lets the read that follows through.
test.each([
  ['drop', undefined],
  ['lose', 'lose'],
] as const)('after the fault "%s" the caller has no answer, and the memo is %p', async (kind, kept) => {
  const demo = services.as('demo@example.com');
  await services.fault({ kind, path: '/memos', times: 1 });
  await expect(demo(spotOperations.updateSpotMemo, { spot_id: 100, memo: kind })).rejects.toThrow('fetch failed');
  expect((await demo(spotOperations.fetchSpotMemo, 100)).memo?.memo).toBe(kept);
});

test('"drop" breaks a stream that is open', async () => {
  const channel = `${services.url}/google.firestore.v1.Firestore/Listen/channel`;
  // The first answer carries the session's id right after "c", and the stream is opened with it.
  // `fetch` resolves once the headers are in, so the stream is already open when the fault is set,
  // and the break shows up while reading the body.
  const [, id] = /"c","(.+?)"/.exec(await (await fetch(channel, { method: 'POST' })).text())!;
  const stream = await fetch(`${channel}?SID=${id}`);
  await services.fault({ kind: 'drop', path: '/Listen/' });
  await expect(stream.text()).rejects.toThrow('terminated');
});

test('every build value has an example, and every outside address leads to a page', async () => {
  const example = readFileSync('.env.example', 'utf8');
  // A host of files has no page of its own.
  const pathBelow: Record<string, string> = { URL_VIDEO_STILL_HOST: '/vi/any/mqdefault.jpg' };
  for (const name of settingNames) {
    const value = new RegExp(`^${name}=(.*)$`, 'm').exec(example)?.[1];
    // Comparing objects that include the name makes a failure say which setting is at fault. A
    // setting without a line gives undefined and fails, while an empty value passes here.
    expect({ name, value }).toEqual({ name, value: expect.any(String) });
    if (!name.startsWith('URL_')) continue;
    expect(value).toMatch(/^\{local\}/);
    const { status } = await fetch(value!.replace('{local}', services.url) + (pathBelow[name] ?? ''));
    expect({ name, status }).toEqual({ name, status: 200 });
  }
});

/** @jest-environment ./local/testEnvironment.js */
import { createServer, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import { changeLanguage, create } from '@/api/client';
import { BASE_PATH } from '@/api/group';
import { PlaylistApiParamCreator } from '@/api/groups';
import { endedAccess } from '@/api/operation';
import { forgetRemovals } from '@/api/removals';
import * as config from '@/platform/config';
import { fetchIdToken, OtherUserError } from '@/platform/identity/tokens';

// The spread makes a plain object whose fields can be set, which `beforeAll` needs for the
// server's address. It loses the module mark, so `__esModule` is put back; `import * as config`
// then gives this very object and not a copy.
jest.mock('@/platform/config', () => ({ ...jest.requireActual('@/platform/config'), __esModule: true }));
// The tests and the client load the same mocked module, so the `OtherUserError` thrown here is the
// class that `toThrow` checks.
jest.mock('@/platform/identity/tokens', () => ({ fetchIdToken: jest.fn(), OtherUserError: class extends Error {} }));
// The browser's `formValue`, which has to fetch a picked file before a form can hold it.
jest.mock('@/platform/formValue', () => jest.requireActual('@/platform/formValue.web'));

declare const nodeFetch: typeof fetch;

/**
 * A request as it came over the wire. Node gives header names in lower case, hence `appversion`
 * below, and the body stays in bytes until a test reads it.
 */
interface Received {
  method: string;
  address: string;
  headers: IncomingHttpHeaders;
  body: Buffer;
}

const expired = { status: 401, body: { code: 'jwt_expired' } };
/** What the server does with the next requests; after that it answers with success. */
let answers: ('cut' | { status: number; body: object })[] = [];
let received: Received[] = [];
/**
 * The delays asked of `setTimeout`, in ms and in order.
 */
let waits: unknown[] = [];

/**
 * Each request takes one entry from `answers`. It is recorded before that, so tries whose answer
 * is lost count too.
 */
const server = createServer(async (request, response) => {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  const { method = '', url = '', headers } = request;
  received.push({ method, address: url, headers, body: Buffer.concat(chunks) });
  const answer = answers.shift();
  // The body has been read by now, so the client sees a request that arrived and an answer that
  // didn't.
  if (answer === 'cut') return (request.socket as Socket).destroy();
  response.writeHead(answer?.status ?? 200, { 'Content-Type': 'application/json' });
  // The default success carries the code of an expired token on purpose or not, but with status
  // 200: tests that expect a single request fail if the client goes by the code alone.
  response.end(JSON.stringify(answer?.body ?? { code: 'jwt_expired' }));
});

beforeAll(async () => {
  globalThis.fetch = nodeFetch;
  // Port 0 lets the system choose a free one, so test files running side by side don't collide.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  // Has to come before a test calls `create`, which copies the address into the base path of its
  // client set.
  Object.assign(config, { API_BASE_URL: `http://127.0.0.1:${port}` });
});
afterAll(() => new Promise((resolve) => server.close(resolve)));

beforeEach(() => {
  answers = [];
  received = [];
  waits = [];
  // The reset also drops answers that an earlier test queued with `mockResolvedValueOnce`.
  jest.mocked(fetchIdToken).mockReset().mockResolvedValue('old');
  // Waits between tries end at once, with their length noted. `setImmediate` still runs the
  // callback later, as a timer would, and not inside the call that sets it.
  jest.spyOn(globalThis, 'setTimeout').mockImplementation(((callback: () => void, delay: number) => {
    waits.push(delay);
    setImmediate(callback);
  }) as never);
});
afterEach(() => jest.restoreAllMocks());

test.each<[string, () => Promise<unknown>, Partial<Record<'method' | 'address' | 'type' | 'body', string>>]>([
  [
    'two path parameters',
    () => create().Plan.deleteSchedule(7, 9),
    { method: 'DELETE', address: '/ja/api/private/plans_v2/7/schedules/9' },
  ],
  [
    'a query',
    () => create().Spot.getSpotReviews(42, 0, 6),
    { method: 'GET', address: '/ja/api/private/spots/42/reviews?page=0&per_page=6' },
  ],
  [
    'a query with an absent argument and text of all kinds',
    () => create().User.fetchUserInfo(undefined, 'a b~&あ'),
    { method: 'GET', address: '/ja/api/private/users/info?auth_id=a+b%7E%26%E3%81%82' },
  ],
  [
    'a JSON body beside a query',
    () => create().Playlist.searchPlaylists(2, { name: '桜', tag_id: undefined }),
    {
      method: 'POST',
      address: '/ja/api/private/playlists_v2/search?page=2',
      type: 'application/json',
      body: '{"name":"桜"}',
    },
  ],
  [
    'a body that is text already',
    () => create().Follow.unfollow('as it is' as never),
    { method: 'DELETE', address: '/ja/api/private/follows/unfollow', type: 'application/json', body: 'as it is' },
  ],
  [
    'a DELETE with a body',
    () => create().Follow.unfollow({ user_id: 5 }),
    { method: 'DELETE', address: '/ja/api/private/follows/unfollow', type: 'application/json', body: '{"user_id":5}' },
  ],
  [
    'a POST without a body',
    () => create().Evaluate.fetchVisitedReviews(1),
    { method: 'POST', address: '/ja/api/private/evaluates/visited_reviews?page=1' },
  ],
  [
    'the folder group',
    () => create().MyPilvo.fetchFolders(2),
    { method: 'GET', address: '/ja/api/private/folders?page=2' },
  ],
])('sends %s', async (name, call, expected) => {
  await call();
  expect(received).toHaveLength(1);
  const { method, address, headers, body } = received[0]!;
  // Without a body axios leaves Content-Type to its adapter, and Node's sets one for every POST.
  expect({ method, address, type: body.length ? headers['content-type'] : undefined, body: body.toString() }).toEqual({
    type: undefined,
    body: '',
    ...expected,
  });
  // `create` makes the folder group without `ApiHttpClient`, so the app's headers are missing
  // there. The token comes from the shared configuration and is present in both cases.
  const ofApp = name !== 'the folder group';
  expect(headers).toMatchObject({ authorization: 'Bearer old' });
  expect(headers.appversion ?? '').toMatch(ofApp ? /^ios-.*\+/ : /^$/);
  expect('device' in headers).toBe(ofApp);
});

/** Reads a multipart body as a server does. */
async function readForm({ headers, body }: Received) {
  // `Response` does the parsing, for which it needs the request's own Content-Type, since that
  // holds the boundary between the parts.
  const upload = new Response(new Uint8Array(body), { headers: { 'Content-Type': headers['content-type']! } });
  return [...((await upload.formData()) as unknown as Iterable<[string, unknown]>)];
}

test('an upload arrives whole', async () => {
  // Many of these bytes are above 127, such as 12 * 12 = 144, so a detour through text would
  // damage them and fail the comparison.
  const photo = Buffer.from(Array.from({ length: 300_000 }, (_, index) => (index * index) % 251));
  // A data URI can be fetched without a server, so the request for the picked file doesn't show up
  // in `received`.
  const uri = `data:image/jpeg;base64,${photo.toString('base64')}`;
  await create().DmRoom.uploadImageForDmRoom('部屋', { uri, name: 'photo.jpg', type: 'image/jpeg' });

  expect([received[0]!.method, received[0]!.address]).toEqual(['POST', '/ja/api/private/dm_rooms/upload_image']);
  const [[, room] = [], [, image] = []] = await readForm(received[0]!);
  expect(room).toBe('部屋');
  const file = image as File;
  expect([file.name, file.type]).toEqual(['photo.jpg', 'image/jpeg']);
  expect(photo.equals(Buffer.from(await file.arrayBuffer()))).toBe(true);
});

test('a form holds the given fields alone, as text', async () => {
  // Only `undefined` leaves a field out. The empty text, 0 and false are values to be sent, which
  // a check for truthiness would lose.
  await create().User.updateUser('me', '', undefined, undefined, undefined, -1, 0, undefined, false);
  expect([received[0]!.method, received[0]!.address]).toEqual(['PUT', '/ja/api/private/users/me']);
  expect(await readForm(received[0]!)).toEqual([
    ['display_name', ''],
    ['sex', '-1'],
    ['current_region_id', '0'],
    ['registerd_property', 'false'],
  ]);
});

test('a path value stays in its place', async () => {
  await create().Spot.fetchSpot('a/b ../?#東');
  // The slash, question mark and hash are escaped, or they would end the segment or the path. Dots
  // stay as they are, being harmless within a longer segment.
  expect(received[0]!.address).toBe('/ja/api/private/spots/a%2Fb%20..%2F%3F%23%E6%9D%B1');
  // Escaping doesn't change dots, and a segment of dots alone would be resolved as a step within
  // the path, so such a value has to be refused before sending.
  for (const dots of ['.', '..']) await expect(create().Spot.fetchSpot(dots)).rejects.toThrow(dots);
  expect(received).toHaveLength(1);
});

test('a call without a required argument sends nothing', async () => {
  // The call stands outside `expect`, so an error thrown at once, and not as a rejection, would
  // fail the test.
  const call = create().Spot.getSpotReviews(null as never, 1);
  await expect(call).rejects.toMatchObject({
    name: 'RequiredError',
    field: 'spotId',
    message: 'Required parameter spotId was null or undefined when calling getSpotReviews.',
  });
  expect(received).toEqual([]);
});

test('a cut connection is tried four times, then told', async () => {
  // Four entries are exactly enough: a fifth try would be answered with success and the call would
  // resolve.
  answers = ['cut', 'cut', 'cut', 'cut'];
  await expect(create().Spot.evaluatedSpot({ spot_id: 1 })).rejects.toMatchObject({ message: 'Network Error' });
  // Three waits lie between four tries; none follows the last.
  expect(waits).toEqual([1000, 1000, 1000]);
  expect(received.map(({ address, body }) => address + body)).toEqual(
    Array(4).fill('/ja/api/private/spots/evaluates/evaluated{"spot_id":1}'),
  );
});

/**
 * An answer with an empty body. Despite the name it serves for any status, 200 and 429 included.
 */
const gone = (status: number) => ({ status, body: {} });

// A 404 after a lost answer means that the first try did the deletion. A 403 counts as such only
// where the work itself ends the user's access, as with deleting or leaving a plan; elsewhere it
// may be a true refusal.
test.each([
  ['a deletion that is gone', () => create().Plan.deleteSchedule(7, 9), 404, true],
  ['a deletion that is forbidden', () => create().Plan.deleteSchedule(7, 9), 403, false],
  ['the deletion of a plan', () => create().Plan.deletePlan(7), 403, true],
  ['leaving a plan', () => create().Plan.removePlanMember(7, { user_id: 1 }, endedAccess), 403, true],
  ["the removal of a plan's member", () => create().Plan.removePlanMember(7, { user_id: 2 }), 403, false],
  ['a read', () => create().Plan.fetchPlan(7), 404, false],
])('the answer to a resend, of %s', async (_, call, status, hasWorked) => {
  // The first try is cut and its resend gets the status.
  answers = ['cut', gone(status)];
  await expect(
    call().then(
      () => true,
      () => false,
    ),
  ).resolves.toBe(hasWorked);

  // Without a lost answer, and after an expired token, it is somebody else's doing.
  for (const before of [[], [expired]]) {
    answers = [...before, gone(status)];
    await expect(call()).rejects.toMatchObject({ response: { status } });
  }
});

// `sends` is the number of tries before the call gives up. It has to be exact: too few cuts would
// let a try succeed, and leftover ones are replaced by the next `answers`.
test.each<[string, () => Promise<unknown>, sends: number]>([
  ['leaving a plan', () => create().Plan.removePlanMember(7, { user_id: 1 }), 4],
  ['approving a request', () => create().Follow.approveRequest({ request_id: 1 }), 4],
  ['the deletion of a folder', () => create().MyPilvo.deleteFolder(7), 1],
])('after an outage %s finds its own work done, but not that of another user', async (_, call, sends) => {
  // Loses the answer to every try of one call, then lets the next call find the thing gone.
  const outage = async () => {
    answers = Array(sends).fill('cut');
    await expect(call()).rejects.toThrow('Network Error');
    answers = [gone(404)];
  };
  await outage();
  // Refused for another reason, which says nothing of the first try.
  answers = [gone(429), gone(404)];
  // The 429 isn't resent, so the 404 is left for the next call. That one resolves, as the lost try
  // is still remembered, and in doing so uses the memory up: the third call is told its 404.
  await expect(call()).rejects.toThrow('429');
  await call();
  answers = [gone(404)];
  await expect(call()).rejects.toThrow('404');

  await outage();
  // With the memory cleared, the same 404 counts as somebody else's doing.
  forgetRemovals();
  await expect(call()).rejects.toThrow('404');
});

test('a removal pressed twice is sent once, and tells the same twice', async () => {
  const press = () => create().Follow.removeFollower({ user_id: 5 });
  answers = [gone(200), gone(404)];
  // The second press begins while the first is under way and shares its outcome. Had it been sent,
  // it would have met the 404.
  await Promise.all([press(), press()]);
  expect(received).toHaveLength(1);
});

/** By their names, so that a new row which lacks the mark fails here. */
const MAKES_SOMETHING =
  /^(create(?!FirebaseJwt)|send|request|report|duplicate|upload|consume|registerInvitation|updateSchedule)/;
/**
 * `operationGroup` puts operations on the prototype with `Object.assign`, which leaves them
 * enumerable, so `Object.keys` finds them. The folder group is left out because it doesn't resend
 * after an expired token either.
 */
const makers = Object.entries(create()).flatMap(([group, api]) =>
  Object.keys(Object.getPrototypeOf(api))
    .filter((name) => group !== 'MyPilvo' && MAKES_SOMETHING.test(name))
    .map((name) => [name, group] as const),
);

test.each(makers)('%s is sent again after an expired token, but not after a lost answer', async (name, group) => {
  answers = [expired, 'cut'];
  const api = Reflect.get(create(), group);
  // The numbers merely fill required parameters. A third request would be answered with success,
  // so the rejection also shows that there was none.
  await expect(api[name](1, 2, 3)).rejects.toMatchObject({ message: 'Network Error' });
  expect(received).toHaveLength(2);
});

test('an expired token is renewed within the same number of resends', async () => {
  // One lost answer and three refused tokens use up the four tries together; renewing a token
  // doesn't start the count anew.
  answers = ['cut', expired, expired, expired];
  // As on a phone whose clock is slow: only a forced refresh brings a new token.
  let token = 1;
  jest.mocked(fetchIdToken).mockImplementation(async (options) => `token${options?.forceRefresh ? ++token : token}`);
  await expect(create().Spot.fetchSpot('1')).rejects.toMatchObject({ response: { data: expired.body } });
  // 1000 follows the lost answer and 1500 each of the first two refusals. The second try repeats
  // token1, since a lost answer says nothing against the token.
  expect(waits).toEqual([1000, 1500, 1500]);
  expect(received.map(({ headers }) => headers.authorization)).toEqual([
    'Bearer token1',
    'Bearer token1',
    'Bearer token2',
    'Bearer token3',
  ]);
});

test('while a token can’t be renewed only what is public goes out', async () => {
  jest.mocked(fetchIdToken).mockRejectedValue(new Error('offline'));
  const told = { isAxiosError: true, message: 'Network Error' };
  // Told as a network error although nothing was sent, so callers meet the same failure as when
  // offline.
  await expect(create().Spot.evaluatedSpot({ spot_id: 1 })).rejects.toMatchObject(told);
  expect(received).toEqual([]);

  await create().Constant.fetchRegions();
  // A renewal that hangs, unlike the failing one before it: the public request must go out without
  // waiting for its end.
  jest.mocked(fetchIdToken).mockReturnValue(new Promise(() => undefined));
  await create().Constant.fetchRegions();
  expect(received.map(({ headers }) => headers.authorization)).toEqual(['Bearer', 'Bearer']);
});

test('a renewal that fails after a refused token leaves the old one', async () => {
  answers = [expired];
  // The first call gives the token, and the renewal after the 401 fails. The resend then carries
  // the old token and gets the default success.
  jest.mocked(fetchIdToken).mockResolvedValueOnce('old').mockRejectedValue(new Error('offline'));
  await create().Constant.fetchRegions();
  expect(received.map(({ headers }) => headers.authorization)).toEqual(['Bearer old', 'Bearer old']);
});

test('nothing goes out in the name of somebody who has signed in in another tab', async () => {
  jest.mocked(fetchIdToken).mockRejectedValue(new OtherUserError());
  await expect(create().User.deleteAccount({ comment: '' })).rejects.toThrow(OtherUserError);
  expect(received).toEqual([]);

  answers = [expired];
  // Only the first call gives a token; the renewal still meets the `OtherUserError` set above. The
  // resend keeps the token of the user who began the request.
  jest.mocked(fetchIdToken).mockResolvedValueOnce('old');
  await create().User.deleteAccount({ comment: '' });
  expect(received.map(({ headers }) => headers.authorization)).toEqual(['Bearer old', 'Bearer old']);
});

test.each(['cut', expired] as const)('requests about folders are never sent again: %j', async (answer) => {
  answers = [answer];
  // A resend would meet the default success, so the call would resolve and fail here already.
  await expect(create().MyPilvo.fetchFolders(1)).rejects.toThrow();
  expect(received).toHaveLength(1);
});

test('a client set keeps the language it was made with', async () => {
  const before = create();
  changeLanguage('zh-Hant');
  await before.Constant.fetchRegions();
  await create().Constant.fetchRegions();
  // The language is shared by the whole module. It is put back before the expectation, so that a
  // failure there doesn't carry over into later tests.
  changeLanguage('ja');
  expect(received.map(({ address }) => address.split('/')[1])).toEqual(['ja', 'zh-TW']);
});

test('a built request can be had without sending it', async () => {
  // The id 0 counts as given, unlike null or undefined. The address comes without a base, which is
  // put before it only on sending.
  const { url, options } = await PlaylistApiParamCreator().fetchPlaylist(0);
  expect(url).toBe('/api/private/playlists_v2/0');
  expect(options).toMatchObject({ method: 'GET', headers: {} });
  // Built addresses begin with a slash, so one at the end of the base would be doubled.
  expect(BASE_PATH).not.toMatch(/\/$/);
});

/*
 * Turns the app's operation tables into routes of a local server. For each operation with a
 * handler, a request passes through `callerOf`, which settles language and account, then
 * `readArguments`, which converts its values, and the handler's result goes out as JSON. Paths
 * under `/api/` without a handler get a 501 that names them. Photos, pictures, the map and the
 * gateway register routes of their own.
 */
import type { Parameter } from '@/api/operation';
import { type Language, LANGUAGES, say } from '../data/text';
import { readForm, readJson, type Router } from '../http';
import { verifyIdToken } from '../identity/tokens';
import { registerMap } from '../pictures/map';
import { registerPictures } from '../pictures/pictures';
import { onlyReads } from '../store';
import { constants } from './constants';
import { coupons } from './coupons';
import { discovery } from './discovery';
import { dmRooms, registerChatPhotos } from './dmRooms';
import { evaluates } from './evaluates';
import { firebase } from './firebase';
import { folders } from './folders';
import { follows } from './follows';
import { registerGateway } from './gateway';
import { type Caller, type Group, refuse } from './handlers';
import { igSpots } from './igSpots';
import { influencers } from './influencers';
import { registerInstagramPosts } from './instagramPosts';
import { maps } from './maps';
import { matching } from './matching';
import { monitor } from './monitor';
import { mySpots } from './mySpots';
import { notices } from './notices';
import { partnerPages } from './partnerPages';
import { planEditing } from './plans/editing';
import { planPlaces } from './plans/places';
import { plans } from './plans/plans';
import { schedules } from './plans/schedules';
import { playlists } from './playlists';
import { playlistSearch } from './playlistSearch';
import { reports } from './reports';
import { registerReviewPhotos } from './reviewPhotos';
import { savedLists } from './savedLists';
import { spots } from './spots';
import { accountOf } from './state';
import { userLists } from './userLists';
import { users } from './users';
import { versions } from './versions';
import { visits } from './visits';

/**
 * A group pairs operations with handlers by name, and is served only if it stands here.
 * `partnerPages` is itself a list of groups, hence the spread.
 */
export const GROUPS: Group[] = [
  constants,
  coupons,
  discovery,
  dmRooms,
  evaluates,
  firebase,
  folders,
  follows,
  igSpots,
  influencers,
  maps,
  matching,
  monitor,
  mySpots,
  notices,
  ...partnerPages,
  planEditing,
  planPlaces,
  plans,
  playlists,
  playlistSearch,
  reports,
  savedLists,
  schedules,
  spots,
  userLists,
  users,
  versions,
  visits,
];

/** Many reads are POSTs, for the sake of their filters: an operation's name tells more than its method. */
const READS = /^(fetch|get|search)/;

/** Answers the app's own table of operations; one without a handler says so. */
export function registerBackend(router: Router) {
  for (const { operations, handlers } of GROUPS) {
    for (const [name, { method, path, parameters }] of Object.entries(operations)) {
      const handler = handlers[name];
      if (!handler) continue;
      router.on(method, `/{language}${path}`, async (request, values) => {
        // The name decides: `searchDiscoverySpots` counts as a read whatever its method. An
        // operation that writes must therefore not begin with fetch, get or search.
        if (READS.test(name)) onlyReads(request);
        const caller = callerOf(request, values.language);
        // Reading the getter is the check: it refuses with 401 before any argument is read, even
        // where the handler never asks for the user.
        if (path.startsWith('/api/private/')) void caller.user;
        const args = await readArguments(request, parameters, values);
        const reply = handler(caller, ...(args as never[]));
        // `undefined` can't be written as JSON, so a handler that returns nothing answers with an
        // empty object. A `null` is sent as it is.
        return Response.json(reply === undefined ? {} : reply);
      });
    }
  }
  for (const method of ['GET', 'POST', 'PUT', 'DELETE']) {
    // For example, GET `/ja/api/private/teleport` gets a 501 whose message repeats that method and
    // path, and the console shows it too.
    router.on(method, '/{language}/api/*', ({ url }) => {
      const message = `${method} ${new URL(url).pathname} has no handler in local/backend`;
      console.warn(`501: ${message}`);
      return refuse(501, 'not_implemented', message);
    });
  }
  registerChatPhotos(router);
  registerReviewPhotos(router);
  registerGateway(router);
  registerInstagramPosts(router);
  registerMap(router);
  registerPictures(router);
}

/**
 * Refuses an unknown language with 404 before anything else. The account is not looked up here but
 * when `user` is read, so public operations work without a token.
 */
function callerOf(request: Request, language = 'ja'): Caller {
  if (!LANGUAGES.includes(language as Language)) refuse(404, 'not_found', `No language "${language}"`);
  const { origin } = new URL(request.url);
  return {
    language: language as Language,
    say: (words) => say(words, language as Language),
    site: origin,
    // Built on the address the request came to, so the client can load the picture from there. An
    // empty or absent path is passed on as it is.
    picture: (path) => path && `${origin}/pictures/${path}`,
    get user() {
      const header = request.headers.get('authorization');
      const claims = verifyIdToken(header);
      if (claims) return accountOf(claims);
      // The app sends a bare "Bearer " while nobody is signed in. Any other bad token is worth a renewal.
      if (!header || /^Bearer\s*$/i.test(header)) refuse(401, 'unauthorized', 'Sign in first');
      // Reached when a token was sent but doesn't verify: "Bearer abc" ends here, while a missing
      // header or a bare "Bearer" was refused above as `unauthorized`.
      return refuse(401, 'jwt_expired', 'The token is no longer valid');
    },
  };
}

/** Texts even where they are made of digits. */
const TEXTS = /name$|^(version|url|date)$|^(auth|web|ext)_id$|^image_/;

/**
 * Paths, queries and forms carry only text, so the type is told from the look: "3" becomes 3,
 * "-1.5" becomes -1.5, "true" becomes true, and "me" stays text. The name is checked first, so a
 * nickname "123" isn't turned into a number. An empty string stays one.
 */
function fromText(name: string, value: string | null | undefined) {
  if (value === null || value === undefined) return undefined;
  if (TEXTS.test(name)) return value;
  if (value === 'true' || value === 'false') return value === 'true';
  return /^-?\d+(\.\d+)?$/.test(value) ? Number(value) : value;
}

const fromForm = (name: string, value: string | Blob | null | undefined) =>
  value instanceof Blob ? value : fromText(name, value);

/**
 * Returns the values in the order of `parameters`, since handlers take them by position. Form and
 * body are read once, ahead of the loop, because a request's body can't be read twice.
 */
async function readArguments(request: Request, parameters: readonly Parameter[], path: Record<string, string>) {
  const query = new URL(request.url).searchParams;
  const form = parameters.some((one) => one.in === 'form') ? await readForm(request) : undefined;
  const body = parameters.some((one) => one.in === 'body') ? await readJson(request) : undefined;
  // An optional value that is missing keeps its place as `undefined`, so those after it don't
  // shift.
  return parameters.map(({ name, in: place, required }) => {
    // Only the reader for the parameter's own place is called. A body parameter gets the whole
    // JSON, not a field of its name.
    const value = {
      path: () => fromText(name, path[name]),
      query: () => fromText(name, query.get(name)),
      form: () => fromForm(name, form?.get(name)),
      body: () => body,
    }[place]();
    // Only `undefined` counts as missing: 0, `false` and an empty string pass.
    if (required && value === undefined) refuse(400, 'invalid_request', `"${name}" is missing`);
    return value;
  });
}

/*
 * Tests the discovery feeds on a fresh store with a fake backend and a mocked location: what a
 * request carries, how pages, failures and late replies change a feed, and when the near feed
 * begins anew for a user who moves. The fake search doesn't answer by itself. It puts a `Request`
 * in `requests`, and the test settles it by its index, in the order in which the calls went out.
 * The test of odd replies puts a backend with fixed data in its place.
 */
import { getCurrentPosition, hasLocationPermission, whenFound } from '@/platform/location';
import { changeSearchType } from '@/store/discovery/changeSearchType';
import { actions } from '@/store/discovery/slice';
import * as operations from '@/store/discovery/thunks';
import { fakeBackend } from '@/testing/fakeBackend';
import { testStore, type TestStore } from '@/testing/testStore';
import { AlertHelper } from '@/utils/AlertHelper';

/**
 * One search call, held open until the test settles it. `answer` and `fail` also wait for the
 * thunks to take the outcome in, so the state can be checked right after them.
 */
interface Request {
  page: number;
  params: Record<string, unknown>;
  answer: (ids: number[], nextPage?: number | null) => Promise<void>;
  fail: () => Promise<void>;
}

/**
 * `setImmediate` fires after the promise callbacks that are queued, so one wait lets a chain of
 * mocked calls run on to its next open request.
 */
const settled = () => new Promise((resolve) => setImmediate(resolve));
const position = { latitude: 35.1, longitude: 139.2 };

let requests: Request[];
let store: TestStore;
const feeds = () => store.getState().discovery;
const cards = (name: 'recommend' | 'geometry' | 'currentRegion') => feeds()[name].result.items.map(({ id }) => id);

beforeEach(() => {
  jest.clearAllMocks();
  requests = [];
  const searchDiscoverySpots = (page: number, params: object) =>
    new Promise<object>((resolve, reject) => {
      // The JSON round trip takes a copy of the parameters as they were at the call and leaves out
      // undefined ones, as JSON does.
      requests.push({
        page,
        params: JSON.parse(JSON.stringify(params)),
        answer: async (ids, next_page) => {
          resolve({ items: ids.map((id) => ({ id })), next_page });
          await settled();
        },
        fail: async () => {
          reject(new Error('no network'));
          await settled();
        },
      });
    });
  fakeBackend({ Discovery: { searchDiscoverySpots } });
  jest.mocked(getCurrentPosition).mockResolvedValue(position);
  jest.mocked(hasLocationPermission).mockResolvedValue(true);
  store = testStore();
});

test('each feed asks under its saved conditions, not under those being edited', async () => {
  store.dispatch(actions.geometry.setGenres([5]));
  // New genres go in front one by one: [5] becomes [3, 5] and then [12, 3, 5], the order expected
  // below.
  store.dispatch(actions.geometry.setGenres([3, 12]));
  // An index, not a distance: entry 2 of `distanceActuals` is 5, hence `distance: 5` in the
  // request.
  store.dispatch(actions.geometry.setTempDistance(2));
  store.dispatch(actions.currentRegion.setAreaId(155));
  store.dispatch(actions.recommend.setGoogleMapRating(3.5));
  store.dispatch(operations.confirm());
  // From here on only the edited copies change. The new region empties the edited areas, yet the
  // request still carries the saved 155.
  store.dispatch(actions.geometry.deleteGenres([3, 99]));
  store.dispatch(actions.recommend.clear());
  store.dispatch(actions.currentRegion.setTempRegionId(2));

  await store.dispatch(operations.search());
  expect([feeds().geometry, feeds().recommend, feeds().currentRegion].map(({ result }) => result.loading)).toEqual([
    true,
    true,
    true,
  ]);
  // The near feed needs the position first, so its request is in the list only after this wait.
  await settled();
  expect(requests.map(({ params }) => params)).toEqual([
    { search_type: 'recommend', genre_ids: [], gm_rating: 3.5 },
    { search_type: 'current_region', genre_ids: [], area_ids: [155] },
    { search_type: 'geometry', genre_ids: [12, 3, 5], distance: 5, latitude: 35.1, longitude: 139.2 },
  ]);

  store.dispatch(operations.undo());
  expect(feeds().geometry.filter.tempGenreIds).toEqual([12, 3, 5]);
  // This user has no region yet, and the edits go all the same.
  expect(feeds().currentRegion.filter).toMatchObject({ tempRegionId: 1, tempAreaIds: [155], areaIds: [155] });
});

test('pages follow each other, and a late one of an earlier search is dropped', async () => {
  store.dispatch(operations.fetch.recommend());
  await requests[0]!.answer([1, 2, 3], 2);
  store.dispatch(operations.searchByActiveType(2));
  // Card 3 comes a second time and keeps its place, and the null for the next page ends the feed.
  await requests[1]!.answer([3, 4], null);
  expect(cards('recommend')).toEqual([1, 2, 3, 4]);
  expect(feeds().recommend.result).toMatchObject({ page: 2, hasNext: false, loading: false });

  // The new search overtakes page 3. The late answer with card 5 must change nothing, not even
  // `loading`, because the new search is still open. Its own answer then replaces the old cards.
  store.dispatch(operations.fetch.recommend(3));
  store.dispatch(operations.fetch.recommend());
  await requests[2]!.answer([5]);
  expect(feeds().recommend.result).toMatchObject({ page: 2, loading: true });
  expect(cards('recommend')).toEqual([1, 2, 3, 4]);
  await requests[3]!.answer([9], 2);
  expect(cards('recommend')).toEqual([9]);
  expect(feeds().recommend.result).toMatchObject({ page: 1, hasNext: true, loading: false });

  await store.dispatch(operations.clearDisplayedItems(1));
  expect(cards('recommend')).toEqual([]);
});

test('a card stays passed when the feed changes before the screen has counted it', async () => {
  store.dispatch(operations.fetch.recommend());
  await requests[0]!.answer([1, 2], 2);
  // Card 1 is passed, but the change of feed still counts 0 passed cards. The feed must drop it
  // all the same and go on at card 2.
  store.dispatch(operations.passCard(feeds().recommend.result.items[0]!, 0));
  store.dispatch(changeSearchType('geometry', 0));
  expect(cards('recommend')).toEqual([2]);
});

test('a failure keeps the cards; the user hears of a first page of the feed on show', async () => {
  const showError = jest.spyOn(AlertHelper, 'showError').mockReturnValue();
  store.dispatch(operations.fetch.recommend());
  await requests[0]!.answer([1, 2], 2);
  // Neither failure may raise an alert: one is a second page, the other a first page of a feed
  // that isn't on show. The recommended feed is on show from the start, so the failed first page
  // further down does raise one.
  store.dispatch(operations.fetch.recommend(2));
  store.dispatch(operations.fetch.currentRegion());
  await Promise.all([requests[1]!.fail(), requests[2]!.fail()]);
  expect(feeds().recommend.result).toMatchObject({ page: 1, hasNext: true, loading: false, failed: true });
  expect(cards('recommend')).toEqual([1, 2]);
  expect(showError).not.toHaveBeenCalled();

  store.dispatch(operations.fetch.recommend());
  await requests[3]!.fail();
  expect(showError).toHaveBeenCalledTimes(1);
  store.dispatch(operations.fetch.recommend());
  await requests[4]!.answer([1]);
  expect(feeds().recommend.result.failed).toBe(false);
});

// Entries without an id drop out, and odd fields of the rest are put right: '4.5' becomes 4.5, and
// null images an empty list. A null `items` counts as a feed without cards, but a reply that has
// no `items` is a failure.
test.each([
  [
    { items: [null, 'x', {}, { id: 1, images: null, gm_rating: '4.5' }] },
    [{ id: 1, images: [], gm_rating: 4.5 }],
    false,
  ],
  [{ items: null }, [], false],
  [{}, [], true],
  [null, [], true],
  ['<html>', [], true],
])('the reply %j gives the cards that can be shown, or a failure', async (data, items, failed) => {
  fakeBackend({ Discovery: { searchDiscoverySpots: () => data as never } });
  await store.dispatch(operations.fetch.recommend());
  expect(feeds().recommend.result).toMatchObject({ items, failed });
});

test('without a position the near feed has failed and is empty', async () => {
  store.dispatch(operations.fetch.geometry());
  await settled();
  await requests[0]!.answer([1, 2], 2);
  // Without a position no request goes out, so the count stays at one, and the cards of the
  // earlier search go as well.
  jest.mocked(getCurrentPosition).mockResolvedValue(null);
  await store.dispatch(operations.fetch.geometry());
  expect(feeds().geometry.result).toMatchObject({ items: [], page: 1, hasNext: false, loading: false });
  expect(requests).toHaveLength(1);

  jest.mocked(getCurrentPosition).mockResolvedValue(position);
  // The feed has failed and is empty, so turning to it is enough to ask again.
  store.dispatch(changeSearchType('geometry', 0));
  await settled();
  await requests[1]!.answer([7]);
  expect(cards('geometry')).toEqual([7]);
});

describe('the near feed of a user who travels', () => {
  // Sets both ways of finding the user, so that the check for a move and the request that follows
  // see the same place.
  const walkTo = (latitude: number) =>
    [getCurrentPosition, whenFound].forEach((find) => jest.mocked(find).mockResolvedValue({ ...position, latitude }));
  const asked = () => requests.map(({ page, params }) => `${page} from ${params.latitude}`);

  beforeEach(async () => {
    // Index 0 stands for a radius of 1 km.
    store.dispatch(actions.geometry.setDistance(0));
    store.dispatch(changeSearchType('geometry', 0));
    store.dispatch(operations.fetch.geometry());
    await settled();
    await requests[0]!.answer([1, 2, 3], 2);
  });

  test('goes on from where it began, and begins anew for who has left its area', async () => {
    // 0.01° are 1.1 km, and spots within one are wanted.
    walkTo(35.108);
    // 0.008° are about 0.9 km, still within the radius, so page 2 is asked for from the old
    // latitude 35.1.
    await store.dispatch(operations.followUser());
    store.dispatch(operations.fetch.geometry(2));
    await settled();
    await requests[1]!.answer([4]);

    walkTo(35.11);
    // Not awaited, because its request stays open until the test settles it. The second call finds
    // that request under way and must not send another.
    void store.dispatch(operations.followUser());
    await settled();
    await store.dispatch(operations.followUser());
    const expected = ['1 from 35.1', '2 from 35.1', '1 from 35.11'];
    expect(asked()).toEqual(expected);
    const showError = jest.spyOn(AlertHelper, 'showError').mockReturnValue();
    // The user didn't ask for this first page, so its failure leaves the old cards and raises no
    // alert.
    await requests[2]!.fail();
    expect(cards('geometry')).toEqual([1, 2, 3, 4]);
    expect(showError).not.toHaveBeenCalled();

    // While another feed is on show, even a move of about 100 km sends nothing. The request
    // follows when the user turns back.
    store.dispatch(changeSearchType('recommend', 0));
    walkTo(36);
    await store.dispatch(operations.followUser());
    expect(asked()).toEqual(expected);
    store.dispatch(changeSearchType('geometry', 0));
    await settled();
    expect(asked()).toEqual([...expected, '1 from 36']);
    await requests[3]!.answer([5]);
    expect(cards('geometry')).toEqual([5]);
  });

  test('leaves the card in hand to who has gone on with the old ones', async () => {
    walkTo(36);
    void store.dispatch(operations.followUser());
    operations.noteTouch();
    // The user passes card 1 while the new search is open, which leaves card 2 in hand. Both stay,
    // the new cards follow them, and only card 3 gives way.
    store.dispatch(operations.passCard(feeds().geometry.result.items[0]!, 0));
    await settled();
    await requests[1]!.answer([5, 6]);
    expect(cards('geometry')).toEqual([1, 2, 5, 6]);
  });
});

test('where the position is not allowed yet, only the user’s turn to the near feed asks for it', async () => {
  jest.mocked(hasLocationPermission).mockResolvedValue(false);
  // Searching all feeds must not look up the position, as that could bring up the system's
  // question at the start.
  await store.dispatch(operations.search());
  await settled();
  expect(getCurrentPosition).not.toHaveBeenCalled();
  store.dispatch(changeSearchType('geometry', 0));
  await settled();
  // The requests of the other feeds come earlier in the list, so the last one is taken.
  expect(requests.at(-1)!.params).toMatchObject({ search_type: 'geometry', ...position });
});

// Valid indexes run from 0 to 5. In the first two rows one of the pair, 6 or 9, lies beyond that,
// and both fields become 4, even where the other was valid. The valid pair of 5s stays.
test.each([
  [6, 5, 4],
  [3, 9, 4],
  [5, 5, 5],
])('a distance that an older version stored: %i, edited %i', async (applied, edited, expected) => {
  store.dispatch(actions.geometry.setDistance(applied));
  store.dispatch(actions.geometry.setTempDistance(edited));
  await store.dispatch(operations.initGeometryFilter());
  expect(feeds().geometry.filter).toMatchObject({ distanceType: expected, tempDistanceType: expected });
});

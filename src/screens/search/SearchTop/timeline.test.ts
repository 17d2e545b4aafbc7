import type { DiscoveryItem } from '@/api/operations/discovery';
import { keyOf, selectTimelineItems } from '@/screens/search/SearchTop/timelineItems';
import { actions as deck } from '@/store/discovery/slice';
import { changePrefecture, fetchTimeline } from '@/store/home/thunks';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { testStore, type TestStore } from '@/testing/testStore';

const playlists = (ids: number[], next_page: number | null = null) => ({
  playlists: ids.map((id) => ({ id })),
  meta: { next_page },
});
const reviews = (ids: number[]) => ({ items: ids.map((id) => ({ evaluate_id: id, spot_id: id })), meta: null });
const shown = (store: TestStore) =>
  selectTimelineItems(store.getState())
    .map((item) => keyOf(item).replace(/(.)\w+-/, '$1'))
    .join(' ');

it('takes two of each feed in turn, and pages the one that goes on', async () => {
  const backend = fakeBackend({
    Playlist: { fetchHomePlaylists: (page) => (page === 1 ? playlists([1, 2, 3], 2) : playlists([3, 4, 5])) },
    Evaluate: { fetchVisitedReviews: () => reviews([1]) },
  });
  const store = testStore();
  await store.dispatch(fetchTimeline('first'));
  await store.dispatch(fetchTimeline('next'));
  expect(shown(store)).toBe('p1 p2 r1 p3 p4 p5');
  expect(backend.Evaluate.fetchVisitedReviews).toHaveBeenCalledTimes(1);
});

it('keeps nothing of the former prefecture: no late page, and no feed that failed to follow', async () => {
  const backend = fakeBackend({ User: { updateUser: () => ({ id: 1, current_region_id: 26 }) } });
  const { fetchHomePlaylists } = backend.Playlist;
  fetchHomePlaylists.mockReturnValueOnce(playlists([1], 2));
  backend.Evaluate.fetchVisitedReviews.mockReturnValueOnce(reviews([1]));
  const store = testStore(deck.currentRegion.addItems([{ id: 1 } as DiscoveryItem]));
  await store.dispatch(fetchTimeline('first'));
  const late = hold(fetchHomePlaylists);
  store.dispatch(fetchTimeline('next'));

  fetchHomePlaylists.mockReturnValueOnce(playlists([9]));
  await store.dispatch(changePrefecture(26));
  await late.answer(playlists([2]));
  expect(shown(store)).toBe('p9');
  expect(store.getState().discovery.currentRegion.result).toMatchObject({ items: [], failed: true });
});

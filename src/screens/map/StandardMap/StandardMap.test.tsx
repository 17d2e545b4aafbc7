/*
 * Tests how camera moves and marker searches interact on the map tab, with a fake map and a fake
 * backend. Each test opens the tab through open, then plays the map's part by hand with getReady
 * and settle while fake timers advance the clock. The checks mostly count calls of searchByRegion,
 * so the waits between the steps matter as much as the steps.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StandardMap } from '@/screens/map/StandardMap/StandardMap';
import { fakeBackend } from '@/testing/fakeBackend';
import { fakeMap } from '@/testing/fakeMap';
import { renderScreen } from '@/testing/renderScreen';

// The screen gets the same module that the tests import, so calls on fakeMap act on the map being
// rendered.
jest.mock('@/platform/AppMap', () => jest.requireActual('@/testing/fakeMap'));

/**
 * Both kinds are given the same id in open, so the key is what tells them apart. The type doubles
 * as the name, by which the tests find a marker.
 */
const place = (id: number, type: 'standard' | 'instagram') => ({
  id,
  type,
  key: `${type}_${id}`,
  name: type,
  latitude: 35,
  longitude: 139,
});
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * Leaves the map laid out but not yet ready, so that a test can decide when that happens. The wait
 * of 0 lets pending promises and effects run first.
 */
async function open(params?: { item: { latitude: number; longitude: number } }) {
  jest.useFakeTimers();
  const backend = fakeBackend({
    Map: { searchByRegion: () => ({ items: [place(5, 'standard'), place(5, 'instagram')] }) },
  });
  const app = renderScreen(<StandardMap />, { route: 'app/map/main', params });
  await wait(0);
  fakeMap.layOut();
  return { ...app, searches: backend.Map.searchByRegion };
}
afterEach(() => jest.useRealTimers());

// The 3000 ms go well past the 500 ms after which the place becomes the target, so it is readiness
// alone that holds the move back. The fake map never settles here, so the search that is counted
// can't come from the end of a move.
test('a given place waits for a slow map, and is searched though the camera reports no move', async () => {
  const { searches } = await open({ item: { latitude: 34, longitude: 135 } });
  await wait(3000);
  expect(fakeMap.animateToRegion).not.toHaveBeenCalled();
  fakeMap.getReady();
  expect(fakeMap.animateToRegion.mock.calls).toEqual([
    [expect.objectContaining({ latitude: 34, latitudeDelta: 0.003 })],
  ]);
  await wait(1000);
  expect(searches).toHaveBeenCalledTimes(1);
});

// The press at 0 moves the camera at 100 and keeps searching off until 1100. The drag ends at 700,
// which is too early to search; the further 400 reach 1100, where the stored box is found to lie
// away from the card at latitude 35.
test('a drag that ends while the map still moves to a card is searched for once that is over', async () => {
  const { searches } = await open();
  await fakeMap.settle();
  fireEvent.press(screen.getByLabelText('standard'));
  await wait(700);
  await fakeMap.settle(36);
  expect(searches).toHaveBeenCalledTimes(1);
  await wait(400);
  expect(searches).toHaveBeenCalledTimes(2);
  expect(searches.mock.lastCall![0].ne.latitude).toBeGreaterThan(36);
});

// The second tap at 900 restarts the timer, which now ends at 2000 and not at 1100. The settle at
// 1500 therefore still finds searching off, and the one after 2000 searches as usual. The last
// press is on the selected key, so it opens the place.
test('quick taps on two cards search for nothing, and a second tap opens the place by its kind', async () => {
  const { searches, currentRoute } = await open();
  await fakeMap.settle();
  fireEvent.press(screen.getByLabelText('standard'));
  await wait(900);
  fireEvent.press(screen.getByLabelText('instagram'));
  await wait(600);
  await fakeMap.settle();
  expect(searches).toHaveBeenCalledTimes(1);

  await wait(500);
  await fakeMap.settle();
  expect(searches).toHaveBeenCalledTimes(2);
  fireEvent.press(screen.getByLabelText('instagram'));
  expect(currentRoute()).toEqual({ name: 'igspot/main', params: { igspotId: 5 } });
});

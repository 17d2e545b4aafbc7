/*
 * Checks on two map screens that under Android's rules a search starts by itself once, and that
 * later moves of the map wait for the button. One scenario runs for both screens, which differ in
 * route, backend operation and what a card press leads to. The test moves the fake map and the
 * fake clock in turn and compares the running count of searches.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Translator } from '@/i18n/Translator';
import { MyPilvoMap } from '@/screens/map/ListMap/listMaps';
import { StandardMap } from '@/screens/map/StandardMap/StandardMap';
import { fakeBackend } from '@/testing/fakeBackend';
import { fakeMap } from '@/testing/fakeMap';
import { renderScreen } from '@/testing/renderScreen';

// Android's rules are tested here: the journeys see only iOS's, which the browser shares.
jest.mock('@/platform/device', () => ({ ...jest.requireActual('@/platform/device'), isIOS: false, isAndroid: true }));
jest.mock('@/platform/AppMap', () => jest.requireActual('@/testing/fakeMap'));

const found = () => ({
  items: [{ id: 5, key: 'spot_5', type: 'standard' as const, name: 'Cafe', latitude: 35, longitude: 139 }],
});
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Gives null when the button isn't shown, so the same helper serves to check its absence and to
 * press it.
 */
const redoButton = () => screen.queryByText(Translator.t('map.redoSearchThisArea'));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// afterCard is how many further searches a press on a marker causes: none on the standard map, one
// on the other.
test.each([
  { route: 'app/map/main', Screen: StandardMap, operation: 'searchByRegion', afterCard: 0 },
  { route: 'mypilvo/map', Screen: MyPilvoMap, operation: 'mypilvoSearchByRegion', afterCard: 1 },
] as const)('on Android $route searches once by itself, and after a move only by its button', async (map) => {
  const searches = fakeBackend({ Map: { [map.operation]: found } }).Map[map.operation];
  renderScreen(<map.Screen />, { route: map.route });
  await wait(0);
  fakeMap.layOut();
  fakeMap.getReady();

  await wait(500);
  expect(fakeMap.animateToRegion).toHaveBeenCalledTimes(1);
  await fakeMap.settle();
  await wait(800);
  // Also proves that there was a single call, since the outer array must match in length. closeTo
  // with one digit accepts a western edge within 0.05 of 138.5.
  expect(searches.mock.calls).toMatchObject([[{ sw: { longitude: expect.closeTo(138.5, 1) }, maxlength: 100 }]]);
  expect(screen.getByText('Loading...')).toBeTruthy();
  await wait(900);
  expect(redoButton()).toBeNull();

  // The map has moved, yet 5000 ms later the count is still 1. The button is now there to be
  // pressed, and it goes away again once its search is done.
  await fakeMap.settle();
  await wait(5000);
  expect(searches).toHaveBeenCalledTimes(1);
  fireEvent.press(redoButton()!);
  await wait(900);
  expect(searches).toHaveBeenCalledTimes(2);
  expect(redoButton()).toBeNull();

  fireEvent.press(screen.getByLabelText('Cafe'));
  // Outlasts the 100 ms before the strip's move and the 1000 ms after it, so a search from there
  // would be counted. The totals expected are 2 and 3.
  await wait(1100);
  expect(searches).toHaveBeenCalledTimes(2 + map.afterCard);
});

/*
 * Renders the card with a made-up spot, a store that knows one station and a fake backend. One
 * group checks texts derived from the spot's data; the other walks through the pictures and
 * follows the navigation.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { DiscoveryItem } from '@/api/operations/discovery';
import { Translator } from '@/i18n/Translator';
import { SpotCard } from '@/screens/discover/SpotCard/SpotCard';
import { stations } from '@/store/masters/slice';
import { fakeBackend } from '@/testing/fakeBackend';
import { renderScreen } from '@/testing/renderScreen';
import { testStore } from '@/testing/testStore';

const STATION = { latitude: 35, longitude: 139 };
/** About 1200 metres of way north of the station. */
const WALKABLE = 35 + 983 / 110_940;

const show = async (item: Partial<DiscoveryItem>, pictures = 1) => {
  // The expected texts are English, so the locale is fixed before rendering.
  Translator.locale = 'en';
  fakeBackend({ Spot: { fetchSpotEvaluate: () => ({}) } });
  const station = { id: 5, name: 'Ueno', ...STATION } as Parameters<typeof stations.actions.setRecords>[0][number];
  const store = testStore(stations.actions.setRecords([station]));
  const images = Array.from({ length: pictures }, (_, index) => ({
    hero_image: `${index}.jpg`,
    credit_name: `photographer${index + 1}`,
    credit_url: 'https://photos.example',
  }));
  // `item` is spread last, so a case can replace any default. Without a `latitude` of its own the
  // spot lies exactly at the station.
  const spot = {
    id: 1,
    ext_id: 'a',
    name: 'Bakery',
    images,
    genre_id: 0,
    region_id: 0,
    station_id: 5,
    ...STATION,
    ...item,
  };
  const app = renderScreen(<SpotCard item={spot} />, { store });
  // Lets the promises started by the card's effects settle, so their updates happen inside `act`.
  await act(async () => {});
  return app;
};

// The second case lies 0.0001 degrees, some 11 metres, further north; that is enough for the
// minutes to vanish and the bare station name to remain.
test.each([
  ['near the station', { latitude: WALKABLE }, '15 min. from Ueno'],
  ['further off', { latitude: WALKABLE + 0.0001 }, 'Ueno'],
  ['rated', { gm_rating: 4 }, '4.0'],
  ['with prices in words', { price_option: 'Adults ¥500\nChildren free' }, 'Adults ¥500 Children free'],
])('a spot %s', async (_, item, text) => {
  await show(item);
  screen.getByText(text);
});

test('the pictures go round; behind the sixth of many is the way to all', async () => {
  const { currentRoute, navigation } = await show({}, 8);
  const press = (name: string) => fireEvent.press(screen.getByLabelText(name));
  press('Next photo');
  screen.getByText('@photographer2');
  // Back to the first picture, then once more round to the last tile, which shows no credit.
  press('Previous photo');
  press('Previous photo');
  expect(screen.queryByText(/^@/)).toBeNull();
  fireEvent.press(screen.getByText('View more photos'));
  expect(currentRoute()).toEqual({ name: 'spot/images', params: { spotId: 1, spotName: 'Bakery' } });
  act(() => navigation.goBack());
  // The card kept its place during the visit: from the last tile the first press leads to index 0,
  // the second to index 1, which the spot screen then receives.
  press('Next photo');
  press('Next photo');
  press('Bakery');
  expect(currentRoute()).toEqual({ name: 'spot/main', params: { spotId: 1, isFade: true, imageIndex: 1 } });
});

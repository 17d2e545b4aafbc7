import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { DiscoveryItem } from '@/api/operations/discovery';
import { Translator } from '@/i18n/Translator';
import { SpotCard } from '@/screens/discover/SpotCard/SpotCard';
import { createStore } from '@/store/createStore';
import { stations } from '@/store/masters/slice';

const mockNavigate = jest.fn();
jest.mock('@/components/navigation/useAppNavigation', () => ({ useAppNavigation: () => ({ navigate: mockNavigate }) }));
jest.mock('@react-navigation/native', () => ({ useRoute: () => ({ name: 'app/home/main' }) }));
jest.mock('@/platform/analytics', () => ({ logEvent: jest.fn() }));
jest.mock('@/api/client', () => ({ create: () => ({ Spot: { fetchSpotEvaluate: async () => ({ data: {} }) } }) }));

const STATION = { latitude: 35, longitude: 139 };
/** About 1200 metres of way north of the station. */
const WALKABLE = 35 + 983 / 110_940;

const show = async (item: Partial<DiscoveryItem>, pictures = 1) => {
  Translator.locale = 'en';
  const store = createStore();
  const station = { id: 5, name: 'Ueno', ...STATION } as Parameters<typeof stations.actions.setRecords>[0][number];
  store.dispatch(stations.actions.setRecords([station]));
  const images = Array.from({ length: pictures }, (_, index) => ({
    hero_image: `${index}.jpg`,
    credit_name: `photographer${index + 1}`,
    credit_url: 'https://photos.example',
  }));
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
  render(
    <Provider store={store}>
      <SpotCard item={spot} />
    </Provider>,
  );
  await act(async () => {});
};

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
  await show({}, 8);
  const press = (name: string) => fireEvent.press(screen.getByLabelText(name));
  press('Next photo');
  screen.getByText('@photographer2');
  press('Previous photo');
  press('Previous photo');
  expect(screen.queryByText(/^@/)).toBeNull();
  fireEvent.press(screen.getByText('View more photos'));
  expect(mockNavigate).toHaveBeenCalledWith('spot/images', { spotId: 1, spotName: 'Bakery' });
  press('Next photo');
  press('Next photo');
  press('Bakery');
  expect(mockNavigate).toHaveBeenCalledWith('spot/main', { spotId: 1, isFade: true, imageIndex: 1 });
});

import { configureStore } from '@reduxjs/toolkit';
import { FlashList } from '@shopify/flash-list';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Reviews } from '@/screens/spot/SpotReviews/Reviews';
import { rootReducer } from '@/store/rootReducer';
import { AlertHelper } from '@/utils/AlertHelper';

const mockGetSpotReviews = jest.fn();
jest.mock('@/api/client', () => ({ create: () => ({ Spot: { getSpotReviews: mockGetSpotReviews } }) }));
jest.mock('@/platform/analytics', () => ({ logEvent: jest.fn() }));
jest.mock('@/components/navigation/useAppNavigation', () => ({
  useAppNavigation: () => ({}),
  useAppRoute: () => ({ params: { spotId: 7 } }),
}));
jest.mock('@react-navigation/native', () => ({ useNavigation: jest.fn(), useRoute: () => ({ name: 'spot/reviews' }) }));

const page = (id: number, next_page: number | null) => ({
  data: { items: [{ id, hero_images: [], display_name: `Writer ${id}` }], meta: { next_page } },
});

it('loads each page once, and a failed one again', async () => {
  const showAlert = jest.spyOn(AlertHelper, 'show');
  mockGetSpotReviews
    .mockResolvedValueOnce(page(1, 2))
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValueOnce(page(2, null));
  render(
    <Provider store={configureStore({ reducer: rootReducer })}>
      <Reviews />
    </Provider>,
  );
  await screen.findByText('Writer 1');

  const reachEnd = () => screen.UNSAFE_getByType(FlashList).props.onEndReached();
  const reachEndTwice = () =>
    act(async () => {
      reachEnd();
      reachEnd();
    });
  await reachEndTwice();
  expect(showAlert).toHaveBeenCalledWith('error', 'データの取得に失敗しました');
  expect(screen.getByText('Writer 1')).toBeTruthy();

  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 2000);
  await reachEndTwice();
  await reachEndTwice();
  expect(screen.getByText('Writer 1')).toBeTruthy();
  expect(screen.getByText('Writer 2')).toBeTruthy();
  expect(mockGetSpotReviews.mock.calls).toEqual([
    [7, 1, 30],
    [7, 2, 30],
    [7, 2, 30],
  ]);
});

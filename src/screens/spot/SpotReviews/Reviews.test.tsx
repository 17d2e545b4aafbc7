import { FlashList } from '@shopify/flash-list';
import { act, screen } from '@testing-library/react-native';
import { Reviews } from '@/screens/spot/SpotReviews/Reviews';
import { fakeBackend, httpError } from '@/testing/fakeBackend';
import { renderScreen } from '@/testing/renderScreen';

const page = (id: number, next_page: number | null) => ({
  items: [{ id, hero_images: [], display_name: `Writer ${id}` }],
  meta: { next_page },
});

it('loads each page once, and a failed one again', async () => {
  const { getSpotReviews } = fakeBackend().Spot;
  getSpotReviews
    .mockReturnValueOnce(page(1, 2))
    .mockRejectedValueOnce(httpError(500))
    .mockReturnValueOnce(page(2, null));
  renderScreen(<Reviews />, { route: 'spot/reviews', params: { spotId: 7 } });
  await screen.findByText('Writer 1');

  const reachEnd = () => screen.UNSAFE_getByType(FlashList).props.onEndReached();
  const reachEndTwice = () =>
    act(async () => {
      reachEnd();
      reachEnd();
    });
  await reachEndTwice();
  expect(screen.getByText('データの取得に失敗しました')).toBeTruthy();
  expect(screen.getByText('Writer 1')).toBeTruthy();

  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 2000);
  await reachEndTwice();
  await reachEndTwice();
  expect(screen.getByText('Writer 1')).toBeTruthy();
  expect(screen.getByText('Writer 2')).toBeTruthy();
  expect(getSpotReviews.mock.calls).toEqual([
    [7, 1, 30],
    [7, 2, 30],
    [7, 2, 30],
  ]);
});

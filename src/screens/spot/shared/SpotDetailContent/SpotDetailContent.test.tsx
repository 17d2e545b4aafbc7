import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import type { SpotReply } from '@/api/operations/spot';
import { SpotDetailContent } from '@/screens/spot/shared/SpotDetailContent/SpotDetailContent';
import { convertSpot } from '@/store/spots/records';
import { actions } from '@/store/spots/slice';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { renderScreen } from '@/testing/renderScreen';
import { testStore } from '@/testing/testStore';

jest.useFakeTimers();
jest.mock('@/screens/spot/shared/SpotDetailContent/Media/InstagramOembedView', () => ({ InstagramOembedView: 'Post' }));

const spot = (id: number) =>
  convertSpot({
    id,
    name: `Spot ${id}`,
    region: { id: 1, name: 'Tokyo' },
    genres: [],
    tags: [],
    opening_hours: [],
    regular_holidays: [],
    nearest_stations: [],
    phones: [],
    images: [],
    instagram_image_ids: ['a', 'b', 'c'],
    review_urls: [],
  } as Partial<SpotReply> as SpotReply);

const review = (words: string) => ({ id: 1, user_id: 2, review_text: words, review_rate: 3, hero_images: [] });

const silent = () => new Promise<never>(() => {});
const backend = () =>
  fakeBackend({
    Spot: {
      getSpotReviews: silent,
      fetchSpotReviewImages: silent,
      fetchSpotEvaluate: silent,
      fetchSpotMemo: silent,
      fetchSpotNealySpots: silent,
    },
  });
const open = () =>
  renderScreen(<SpotDetailContent spotId={1} />, {
    route: 'spot/main',
    params: { spotId: 1 },
    store: testStore(actions.setRecords([spot(1), spot(2)])),
  });

test('another spot on the same page never gets what was loaded for the last one', async () => {
  const { getSpotReviews, fetchSpotReviewImages } = backend().Spot;
  const reviews = hold(getSpotReviews);
  const [late, photos] = [hold(fetchSpotReviewImages), hold(fetchSpotReviewImages)];
  const { rerender } = open();
  await act(() => reviews.answer({ items: [review('early')] }));
  expect(screen.getByText('early')).toBeTruthy();

  rerender(<SpotDetailContent spotId={2} />);
  expect(screen.queryByText('early')).toBeNull();
  await act(() => late.answer({ items: [{ hero_image: 'photo-of-1' }] }));
  expect(screen.queryByLabelText('Enlarge photo')).toBeNull();
  await act(() => photos.answer({ items: [{ hero_image: 'photo-of-2' }] }));
  expect(screen.getByLabelText('Enlarge photo')).toBeTruthy();
});

test('Instagram posts come one by one, at most one in two seconds', () => {
  backend();
  open();
  const postsAfter = (pause: number) => {
    jest.advanceTimersByTime(pause);
    const nativeEvent = {
      layoutMeasurement: { height: 800 },
      contentOffset: { y: 1150 },
      contentSize: { height: 2000 },
    };
    fireEvent.scroll(screen.UNSAFE_getAllByType(ScrollView)[0]!, { nativeEvent });
    return screen.UNSAFE_getAllByType('Post' as never).length;
  };
  expect([0, 500, 1500, 2000].map(postsAfter)).toEqual([2, 2, 3, 3]);
});

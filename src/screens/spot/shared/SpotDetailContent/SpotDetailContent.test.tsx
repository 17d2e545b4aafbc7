import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';
import type { SpotReply } from '@/api/operations/spot';
import { SpotDetailContent } from '@/screens/spot/shared/SpotDetailContent/SpotDetailContent';
import { createStore } from '@/store/createStore';
import { convertSpot } from '@/store/spots/records';
import { actions } from '@/store/spots/slice';

jest.useFakeTimers();
jest.mock('@react-navigation/native', () => ({
  useIsFocused: () => true,
  useNavigation: () => ({}),
  useRoute: () => ({ name: 'spot/main' }),
}));
jest.mock('@/platform/analytics', () => ({ logEvent: jest.fn() }));
jest.mock('@/platform/location', () => ({ getCurrentPosition: jest.fn() }));
jest.mock('@/screens/spot/shared/SpotDetailContent/Media/InstagramOembedView', () => ({ InstagramOembedView: 'Post' }));

const mockAnswers: Record<string, (items: object[]) => void> = {};
const mockWaiting = (name: string) => (id: number) =>
  new Promise((resolve) => {
    mockAnswers[`${name} ${id}`] = (items) => resolve({ data: { items } });
  });
const mockSilent = () => new Promise(() => {});
jest.mock('@/api/client', () => ({
  create: () => ({
    Spot: {
      getSpotReviews: mockWaiting('reviews'),
      fetchSpotReviewImages: mockWaiting('photos'),
      fetchSpotEvaluate: mockSilent,
      fetchSpotMemo: mockSilent,
      fetchSpotNealySpots: mockSilent,
    },
  }),
}));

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

const page = (spotId: number) => (
  <Provider store={store}>
    <SpotDetailContent spotId={spotId} />
  </Provider>
);

let store: ReturnType<typeof createStore>;
beforeEach(() => {
  store = createStore();
  store.dispatch(actions.setRecords([spot(1), spot(2)]));
});

test('another spot on the same page never gets what was loaded for the last one', async () => {
  const { rerender } = render(page(1));
  await act(async () => mockAnswers['reviews 1']!([review('early')]));
  expect(screen.getByText('early')).toBeTruthy();

  const late = mockAnswers['photos 1']!;
  rerender(page(2));
  expect(screen.queryByText('early')).toBeNull();
  await act(async () => late([{ hero_image: 'photo-of-1' }]));
  expect(screen.queryByLabelText('Enlarge photo')).toBeNull();
  await act(async () => mockAnswers['photos 2']!([{ hero_image: 'photo-of-2' }]));
  expect(screen.getByLabelText('Enlarge photo')).toBeTruthy();
});

test('Instagram posts come one by one, at most one in two seconds', () => {
  render(page(1));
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

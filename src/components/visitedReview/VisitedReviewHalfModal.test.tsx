import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { useVisitedBadge, VisitedBadgeProvider } from '@/components/visitedBadge/VisitedBadgeProvider';
import { VisitedReviewHalfModal } from '@/components/visitedReview/VisitedReviewHalfModal';
import { Translator } from '@/i18n/Translator';
import { createStore } from '@/store/createStore';
import { actions } from '@/store/visitedReviewForm/slice';
import { AlertHelper } from '@/utils/AlertHelper';

jest.useFakeTimers();

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({ name: 'app/home/main' }),
  useNavigation: () => ({}),
}));
jest.mock('@/platform/analytics', () => ({ logEvent: jest.fn() }));

const mockSpot = { fetchSpot: jest.fn(), fetchSpotEvaluate: jest.fn(), visitEvaluateSpot: jest.fn() };
jest.mock('@/api/client', () => ({ create: () => ({ Spot: mockSpot }) }));

const Badge = () => <Text>badge {useVisitedBadge().regionId ?? 'none'}</Text>;

const onClose = jest.fn();
const savedCallback = jest.fn();
const spot = { id: 7, name: 'Tea house', regionId: 13 };
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const save = async () => {
  fireEvent.press(screen.getByText(Translator.t('general.btn.save')));
  await pass(1000);
};

async function open() {
  const store = createStore();
  // What the form still holds of another place.
  store.dispatch(actions.setFormState({ id: 3, reviewText: 'Noisy', reviewRate: 1 }));
  render(
    <Provider store={store}>
      <VisitedBadgeProvider>
        <Badge />
        <VisitedReviewHalfModal data={spot} onClose={onClose} savedCallback={savedCallback} />
      </VisitedBadgeProvider>
    </Provider>,
  );
  await pass(1000);
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(AlertHelper, 'show').mockReset();
  mockSpot.fetchSpot.mockResolvedValue({ data: { id: 7, genres: [], images: [], opening_hours: [] } });
  mockSpot.fetchSpotEvaluate.mockResolvedValue({ data: {} });
  mockSpot.visitEvaluateSpot.mockResolvedValue({ data: { spot_id: 7, visited: true } });
});

test('a rating that is refused is told and kept; once saved it earns the badge', async () => {
  await open();
  fireEvent.press(screen.getByLabelText('3 / 5'));
  mockSpot.visitEvaluateSpot.mockRejectedValueOnce(new Error('offline'));
  await save();
  expect(AlertHelper.show).toHaveBeenCalledWith('error', expect.any(String));
  expect(onClose).not.toHaveBeenCalled();
  screen.getByText('badge none');

  await save();
  expect(mockSpot.visitEvaluateSpot).toHaveBeenLastCalledWith(
    expect.objectContaining({ spot_id: 7, review_rate: 3, review_text: '' }),
  );
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(savedCallback).toHaveBeenCalledTimes(1);
  screen.getByText('badge 13');
});

test('without its own form the sheet stays shut', async () => {
  mockSpot.fetchSpotEvaluate.mockRejectedValue(new Error('offline'));
  await open();
  expect(screen.queryByText('Tea house')).toBeNull();
  expect(AlertHelper.show).toHaveBeenCalledWith('error', expect.any(String));
  expect(onClose).toHaveBeenCalled();
});

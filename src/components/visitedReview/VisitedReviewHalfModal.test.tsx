import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { useVisitedBadge } from '@/components/visitedBadge/VisitedBadgeProvider';
import { registerForm } from '@/components/navigation/typedForms';
import { VisitedReviewHalfModal } from '@/components/visitedReview/VisitedReviewHalfModal';
import { Translator } from '@/i18n/Translator';
import { actions } from '@/store/visitedReviewForm/slice';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { renderScreen } from '@/testing/renderScreen';
import { testStore } from '@/testing/testStore';
import { AlertHelper } from '@/utils/AlertHelper';

jest.useFakeTimers();

let backend: ReturnType<typeof fakeBackend>;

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
  // What the form still holds of another place.
  const store = testStore(actions.setFormState({ id: 3, reviewText: 'Noisy', reviewRate: 1 }));
  renderScreen(
    <>
      <Badge />
      <VisitedReviewHalfModal data={spot} onClose={onClose} savedCallback={savedCallback} />
    </>,
    { store },
  );
  await pass(1000);
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(AlertHelper, 'show').mockReset();
  backend = fakeBackend({
    Spot: {
      fetchSpot: () => ({ id: 7, genres: [], images: [], opening_hours: [] }),
      fetchSpotEvaluate: () => ({}),
      visitEvaluateSpot: () => ({ spot_id: 7, visited: true }),
    },
  });
});

test('a rating that is refused is told and kept; once saved it earns the badge', async () => {
  await open();
  fireEvent.press(screen.getByLabelText('3 / 5'));
  backend.Spot.visitEvaluateSpot.mockRejectedValueOnce(new Error('offline'));
  await save();
  expect(AlertHelper.show).toHaveBeenCalledWith('error', expect.any(String));
  expect(onClose).not.toHaveBeenCalled();
  screen.getByText('badge none');

  await save();
  expect(backend.Spot.visitEvaluateSpot).toHaveBeenLastCalledWith(
    expect.objectContaining({ spot_id: 7, review_rate: 3, review_text: '' }),
  );
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(savedCallback).toHaveBeenCalledTimes(1);
  screen.getByText('badge 13');
});

test('the stars stay as they are being sent, and can be changed again after a refusal', async () => {
  await open();
  const rate = (stars: number) => fireEvent.press(screen.getByLabelText(`${stars} / 5`));
  rate(3);
  const sent = hold(backend.Spot.visitEvaluateSpot);
  await save();
  rate(5);
  expect(screen.getByLabelText('3 / 5')).toBeChecked();
  await act(() => sent.fail());
  rate(5);
  expect(screen.getByLabelText('5 / 5')).toBeChecked();
});

test("a late failure for one card leaves the next card's sheet open", async () => {
  const Deck = () => {
    const [card, setCard] = useState(spot);
    return (
      <>
        <Text onPress={() => setCard({ ...spot, id: 8, name: 'Shrine' })}>next</Text>
        <VisitedReviewHalfModal data={card} onClose={onClose} />
      </>
    );
  };
  const first = hold(backend.Spot.fetchSpot);
  renderScreen(<Deck />);
  await pass(100);
  fireEvent.press(screen.getByText('next'));
  await pass(1000);
  await first.fail();
  await pass(1000);
  screen.getByText('Shrine');
  expect(onClose).not.toHaveBeenCalled();
});

test('without its own form the sheet stays shut', async () => {
  backend.Spot.fetchSpotEvaluate.mockRejectedValue(new Error('offline'));
  await open();
  expect(screen.queryByText('Tea house')).toBeNull();
  expect(AlertHelper.show).toHaveBeenCalledWith('error', expect.any(String));
  expect(onClose).toHaveBeenCalled();
});

test('a review that is being written elsewhere is replaced only if its author agrees', async () => {
  const mayClose = jest.fn(async () => false);
  const unregister = registerForm({ key: 'a', screen: 'spot/review', isLeaving: () => false, mayClose });
  await open();
  expect(backend.Spot.fetchSpot).not.toHaveBeenCalled();
  expect(onClose).toHaveBeenCalled();
  mayClose.mockResolvedValue(true);
  await open();
  screen.getByText('Tea house');
  unregister();
});

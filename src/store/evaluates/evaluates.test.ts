import { VisitSpotEvaluateParamsTypeEnum } from '@/api/enums';
import { selectEvaluate } from '@/store/evaluates/selectors';
import { evaluateSpot, getEvaluate, resetEvaluates } from '@/store/evaluates/thunks';
import { actions as navigation } from '@/store/navigation/slice';
import { actions as form } from '@/store/visitedReviewForm/slice';
import { updateEvaluate } from '@/store/visitedReviewForm/thunks';
import { fakeBackend, hold, httpError } from '@/testing/fakeBackend';
import { testStore, type TestStore } from '@/testing/testStore';

let backend: ReturnType<typeof fakeBackend>;
let store: TestStore;

const LIKE = 1;
const NOPE = 2;
const evaluation = (like_type?: number) => ({ id: 9, spot_id: 7, like_type, visited: true });
const opinion = () => {
  const stored = selectEvaluate(store.getState(), 7);
  return stored && { like: stored.like, nope: stored.nope, visited: stored.visited };
};

beforeEach(() => {
  backend = fakeBackend();
  store = testStore();
});

test('the latest choice stands, whatever comes in late', async () => {
  const { fetchSpotEvaluate, evaluateSpot: choose } = backend.Spot;
  const [load, like, nope] = [hold(fetchSpotEvaluate), hold(choose), hold(choose)];
  const loaded = store.dispatch(getEvaluate(7));
  const liked = store.dispatch(evaluateSpot(7, { like_type: LIKE }));
  const noped = store.dispatch(evaluateSpot(7, { like_type: NOPE }));
  await nope.answer(evaluation(NOPE));
  expect(await noped).toBe(true);
  await like.answer(evaluation(LIKE));
  await load.answer({ evaluate: evaluation() });
  expect(await Promise.all([liked, loaded])).toEqual([true, true]);
  expect(opinion()).toEqual({ like: false, nope: true, visited: true });
  expect(store.getState().navigation.isChangedMypilvoSpots).toBe(true);
});

test('a visit just saved outlives what was read before and during the save', async () => {
  const { fetchSpotEvaluate, visitEvaluateSpot } = backend.Spot;
  const [before, during, save] = [hold(fetchSpotEvaluate), hold(fetchSpotEvaluate), hold(visitEvaluateSpot)];
  store.dispatch(getEvaluate(7));
  store.dispatch(form.setFormState({ type: VisitSpotEvaluateParamsTypeEnum.Spot, id: 7 }));
  store.dispatch(updateEvaluate(VisitSpotEvaluateParamsTypeEnum.Spot, 7));
  store.dispatch(getEvaluate(7));
  await save.answer(evaluation());
  await before.answer({ evaluate: null });
  await during.answer({ evaluate: null });
  expect(opinion()?.visited).toBe(true);
});

test('a choice that the backend did not take changes nothing', async () => {
  backend.Spot.evaluateSpot.mockRejectedValue(httpError(500));
  expect(await store.dispatch(evaluateSpot(7, { like_type: LIKE }))).toBe(false);
  expect([opinion(), store.getState().navigation.isChangedMypilvoSpots]).toEqual([undefined, false]);
});

test('what the backend has forgotten is forgotten here', async () => {
  backend.Spot.evaluateSpot.mockReturnValue(evaluation(LIKE));
  await store.dispatch(evaluateSpot(7, { like_type: LIKE }));
  store.dispatch(navigation.setIsChangedMypilvoSpots(false));

  backend.User.resetSpotEvaluates.mockReturnValue({});
  await store.dispatch(resetEvaluates());
  expect(opinion()).toEqual({ like: false, nope: false, visited: true });
  expect(store.getState().navigation.isChangedMypilvoSpots).toBe(true);

  backend.Spot.fetchSpotEvaluate.mockReturnValue({ evaluate: null });
  expect(await store.dispatch(getEvaluate(7))).toBe(false);
  expect(opinion()).toBeUndefined();
});

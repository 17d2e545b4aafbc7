/*
 * Checks what becomes of a spot's evaluation in the store when answers come late, out of order,
 * after a logout or as failures. Each test gets a new fake backend and store, holds calls back
 * where the order matters, and then answers them in the order that could do harm. The outcome is
 * read through `selectEvaluate` and, in some tests, from the flag `isChangedMypilvoSpots`.
 */
import { VisitSpotEvaluateParamsTypeEnum } from '@/api/enums';
import { selectEvaluate } from '@/store/evaluates/selectors';
import { evaluateSpot, getEvaluate, resetEvaluates } from '@/store/evaluates/thunks';
import { actions as navigation } from '@/store/navigation/slice';
import { resetAllStates, succeeds } from '@/store/requests';
import { actions as form } from '@/store/visitedReviewForm/slice';
import { updateEvaluate } from '@/store/visitedReviewForm/thunks';
import { fakeBackend, hold, httpError } from '@/testing/fakeBackend';
import { testStore, type TestStore } from '@/testing/testStore';

let backend: ReturnType<typeof fakeBackend>;
let store: TestStore;

const LIKE = 1;
const NOPE = 2;
/**
 * The id must not be 0 or absent, or `convertSpotEvaluates` drops the evaluation. Without a
 * `like_type` neither like nor nope is set.
 */
const evaluation = (like_type?: number) => ({ id: 9, spot_id: 7, like_type, visited: true });
const opinion = () => {
  const stored = selectEvaluate(store.getState(), 7);
  return stored && { like: stored.like, nope: stored.nope, visited: stored.visited };
};

beforeEach(() => {
  backend = fakeBackend();
  store = testStore();
});

test('the last press reaches the backend last, and no read that began before its answer takes it back', async () => {
  const { fetchSpotEvaluate, evaluateSpot: choose } = backend.Spot;
  const [before, during] = [hold(fetchSpotEvaluate), hold(fetchSpotEvaluate)];
  const [like, nope] = [hold(choose), hold(choose)];
  store.dispatch(getEvaluate(7));
  // Both presses are made before any answer. `succeeds` gives false for the one that rejects, so
  // its failure doesn't end the test.
  const sent = [LIKE, NOPE].map((like_type) => succeeds(() => store.dispatch(evaluateSpot(7, { like_type }))));
  expect(choose).toHaveBeenCalledTimes(1);
  // Lost on its way, it would overtake the other when it is sent again.
  await like.fail();
  // This read begins while the nope is under way, so its answer may be older than that choice as
  // well.
  store.dispatch(getEvaluate(7));
  await nope.answer(evaluation(NOPE));
  expect(await Promise.all(sent)).toEqual([false, true]);
  for (const read of [before, during]) await read.answer({ evaluate: evaluation(LIKE) });
  expect(opinion()).toEqual({ like: false, nope: true, visited: true });
  expect(store.getState().navigation.isChangedMypilvoSpots).toBe(true);
});

test('a choice that still waits at a logout is not sent in the name of the next user', async () => {
  const { evaluateSpot: choose } = backend.Spot;
  const like = hold(choose);
  store.dispatch(evaluateSpot(7, { like_type: LIKE }));
  store.dispatch(evaluateSpot(7, { like_type: NOPE }));
  store.dispatch(resetAllStates());
  // An answer after the logout must neither let the waiting nope go out nor put the like into the
  // table.
  await like.answer(evaluation(LIKE));
  expect(choose).toHaveBeenCalledTimes(1);
  expect(opinion()).toBeUndefined();
});

test('a visit just saved outlives what was read before and during the save', async () => {
  const { fetchSpotEvaluate, visitEvaluateSpot } = backend.Spot;
  const [before, during, save] = [hold(fetchSpotEvaluate), hold(fetchSpotEvaluate), hold(visitEvaluateSpot)];
  store.dispatch(getEvaluate(7));
  store.dispatch(form.setFormState({ type: VisitSpotEvaluateParamsTypeEnum.Spot, id: 7 }));
  store.dispatch(updateEvaluate(VisitSpotEvaluateParamsTypeEnum.Spot, 7));
  store.dispatch(getEvaluate(7));
  await save.answer(evaluation());
  // By now the saved visit is stored. If this null counted, `getEvaluate` would dispatch
  // `clearRecord` and the visit would be lost.
  await before.answer({ evaluate: null });
  await during.answer({ evaluate: null });
  expect(opinion()?.visited).toBe(true);
});

test('a choice that the backend did not take changes nothing', async () => {
  backend.Spot.evaluateSpot.mockRejectedValue(httpError(500));
  await expect(store.dispatch(evaluateSpot(7, { like_type: LIKE }))).rejects.toThrow();
  expect([opinion(), store.getState().navigation.isChangedMypilvoSpots]).toEqual([undefined, false]);
});

test('what the backend has forgotten is forgotten here', async () => {
  backend.Spot.evaluateSpot.mockReturnValue(evaluation(LIKE));
  await store.dispatch(evaluateSpot(7, { like_type: LIKE }));
  // Set back by hand, so that the true expected below has to come from `resetEvaluates`.
  store.dispatch(navigation.setIsChangedMypilvoSpots(false));

  backend.User.resetSpotEvaluates.mockReturnValue({});
  await store.dispatch(resetEvaluates());
  expect(opinion()).toEqual({ like: false, nope: false, visited: true });
  expect(store.getState().navigation.isChangedMypilvoSpots).toBe(true);

  // A record is still stored, so null leads to `clearRecord`. The false here means that there is
  // no evaluation, not that the read failed.
  backend.Spot.fetchSpotEvaluate.mockReturnValue({ evaluate: null });
  expect(await store.dispatch(getEvaluate(7))).toBe(false);
  expect(opinion()).toBeUndefined();
});

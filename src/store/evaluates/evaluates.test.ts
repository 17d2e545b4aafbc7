import { create } from '@/api/client';
import { selectEvaluate } from '@/store/evaluates/selectors';
import { evaluateSpot, getEvaluate, resetEvaluates } from '@/store/evaluates/thunks';
import { actions as navigation } from '@/store/navigation/slice';
import { createStore } from '@/store/createStore';

jest.mock('@/api/client', () => ({ create: jest.fn() }));
jest.mock('@/platform/location', () => ({ getCurrentPosition: jest.fn() }));

type Answer = (data: unknown) => void;
let answers: Answer[];
let store: ReturnType<typeof createStore>;

const LIKE = 1;
const NOPE = 2;
const evaluation = (like_type?: number) => ({ id: 9, spot_id: 7, like_type, visited: true });
const opinion = () => {
  const stored = selectEvaluate(store.getState(), 7);
  return stored && { like: stored.like, nope: stored.nope, visited: stored.visited };
};

beforeEach(() => {
  answers = [];
  const request = () =>
    new Promise((resolve, reject) => {
      answers.push((data) => (data instanceof Error ? reject(data) : resolve({ data })));
    });
  jest.mocked(create).mockReturnValue({
    Spot: { evaluateSpot: request, fetchSpotEvaluate: request },
    User: { resetSpotEvaluates: request },
  } as never);
  store = createStore();
});

test('the latest choice stands, whatever comes in late', async () => {
  const loaded = store.dispatch(getEvaluate(7));
  const liked = store.dispatch(evaluateSpot(7, { like_type: LIKE }));
  const noped = store.dispatch(evaluateSpot(7, { like_type: NOPE }));
  answers[2]!(evaluation(NOPE));
  expect(await noped).toBe(true);
  answers[1]!(evaluation(LIKE));
  answers[0]!({ evaluate: evaluation() });
  expect(await Promise.all([liked, loaded])).toEqual([true, true]);
  expect(opinion()).toEqual({ like: false, nope: true, visited: true });
  expect(store.getState().navigation.isChangedMypilvoSpots).toBe(true);
});

test('a choice that the backend did not take changes nothing', async () => {
  const liked = store.dispatch(evaluateSpot(7, { like_type: LIKE }));
  answers[0]!(new Error('no network'));
  expect(await liked).toBe(false);
  expect([opinion(), store.getState().navigation.isChangedMypilvoSpots]).toEqual([undefined, false]);
});

test('what the backend has forgotten is forgotten here', async () => {
  const liked = store.dispatch(evaluateSpot(7, { like_type: LIKE }));
  answers[0]!(evaluation(LIKE));
  await liked;
  store.dispatch(navigation.setIsChangedMypilvoSpots(false));

  const reset = store.dispatch(resetEvaluates());
  answers[1]!({});
  await reset;
  expect(opinion()).toEqual({ like: false, nope: false, visited: true });
  expect(store.getState().navigation.isChangedMypilvoSpots).toBe(true);

  const loaded = store.dispatch(getEvaluate(7));
  answers[2]!({ evaluate: null });
  expect(await loaded).toBe(false);
  expect(opinion()).toBeUndefined();
});

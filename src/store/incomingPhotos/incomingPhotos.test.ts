import { actions } from '@/store/incomingPhotos/slice';
import { bringPhotos, photosAreIn } from '@/store/incomingPhotos/thunks';
import { actions as planForm, PLAN_FORM } from '@/store/plan/planForm/slice';
import { testStore } from '@/testing/testStore';
import { sleep } from '@/utils/sleep';

function setUp() {
  const { dispatch } = testStore();
  const put = jest.fn();
  /** Gives the function that ends the photo's conversion. */
  async function bring(name: string) {
    let convert!: () => void;
    const isConverted = new Promise<void>((resolve) => (convert = resolve));
    dispatch(
      bringPhotos(PLAN_FORM, {
        pick: async () => [],
        async put(_, isWanted) {
          await isConverted;
          if (isWanted()) put(name);
          return true;
        },
      }),
    );
    await sleep(0);
    return convert;
  }
  return { dispatch, put, bring };
}

test.each([
  ['another choice', actions.drop(PLAN_FORM)],
  ['the next form', planForm.clear()],
])('a photo loses to %s, and no save waits for it', async (_, action) => {
  const { dispatch, put, bring } = setUp();
  const convert = await bring('late');
  dispatch(action);
  expect(await dispatch(photosAreIn(PLAN_FORM))).toBe(true);
  convert();
  await sleep(0);
  expect(put).not.toHaveBeenCalled();
});

test('of two choices the later one counts, unless it is cancelled', async () => {
  const { dispatch, put, bring } = setUp();
  const convertFirst = await bring('first');
  const convertSecond = await bring('second');
  await dispatch(bringPhotos(PLAN_FORM, { pick: async () => null, put }));
  convertSecond();
  convertFirst();
  expect(await dispatch(photosAreIn(PLAN_FORM))).toBe(true);
  expect(put.mock.calls).toEqual([['second']]);
});

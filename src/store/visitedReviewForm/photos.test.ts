/*
 * Runs the photo thunks against a fake backend and a mocked upload, to pin down what happens when
 * adding, removing, reordering and discarding overlap.
 */
import { uploadImage } from '@/api/upload';
import { addImages, reorderImages } from '@/store/visitedReviewForm/photos';
import { actions } from '@/store/visitedReviewForm/slice';
import { deleteAllEvaluateImages, initForSpot, updateEvaluate } from '@/store/visitedReviewForm/thunks';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { testStore } from '@/testing/testStore';
import { sleep } from '@/utils/sleep';

jest.mock('@/api/upload');
jest.mock('@/platform/photos', () => ({ rewritePhoto: async (photo: object) => photo }));

const file = (name: string) => ({ uri: `file:${name}`, name, type: 'image/jpeg' });

async function setUp() {
  const { Spot } = fakeBackend({
    Spot: { fetchSpot: () => ({ id: 5 }), fetchSpotEvaluate: () => ({}), deleteAllEvaluateImages: () => ({}) },
  });
  // The reset also drops the calls counted in an earlier test, so the count of uploads below
  // starts at zero.
  jest
    .mocked(uploadImage)
    .mockReset()
    .mockImplementation(async (_, { name }) => ({ uri: name, temp_img_id: 1 }));
  const store = testStore();
  await store.dispatch(initForSpot(5));
  return { store, Spot, images: () => store.getState().visitedReviewForm.images };
}

test('uploads wait for the discard, and keep what the user has done meanwhile', async () => {
  const { store, Spot, images } = await setUp();
  await store.dispatch(addImages(['a', 'b', 'c'].map(file)));

  const discard = hold(Spot.deleteAllEvaluateImages);
  store.dispatch(deleteAllEvaluateImages());
  const batches = ['d', 'e'].map((name) => store.dispatch(addImages([file(name)])));
  const dragged = [...images()].reverse();
  store.dispatch(actions.deleteImage({ uri: '/b' }));
  await sleep(0);
  // The three are a, b and c; d and e are already in the form but their uploads hang on the
  // unanswered discard.
  expect(uploadImage).toHaveBeenCalledTimes(3);

  await discard.answer({});
  await Promise.all(batches);
  // `dragged` is e, d, c, b, a, taken before b was removed and before d and e got their uploaded
  // addresses. Photos are matched by the address they were picked under, and only those still
  // shown are sorted, so b stays out and the rest number 1 to 4.
  store.dispatch(reorderImages(dragged));
  expect(images().map(({ uri, displayOrder }) => displayOrder + uri)).toEqual(['1/e', '2/d', '3/c', '4/a']);
});

test('a spot’s review is not saved for the Instagram spot of its number', async () => {
  const { store, Spot } = await setUp();
  expect(await store.dispatch(updateEvaluate('IgSpot', 5))).toBe(false);
  expect(Spot.visitEvaluateSpot).not.toHaveBeenCalled();
});

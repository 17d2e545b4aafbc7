/*
 * Takes the form through loading, editing and saving against a fake backend, reading the outcome
 * from the store's state and from the parameters that the save sends.
 */
import { actions, type NewReviewImage } from '@/store/visitedReviewForm/slice';
import { initForIgSpot, initForSpot, updateEvaluate } from '@/store/visitedReviewForm/thunks';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { testStore } from '@/testing/testStore';

const spot = { id: 7, genres: [], images: [], opening_hours: [] };
const image = (id: number) => ({ id, url: `${id}.jpg`, mime_type: 'image/jpeg', display_order: id });
const evaluation = {
  id: 1,
  spot_id: 7,
  visited: true,
  review_rate: 5,
  review_text: '静か',
  review_wifi: true,
  publish: false,
  visited_date: '2023/07/09',
  spot_evaluate_images: [image(1), image(2), image(3)],
};
const newImage: NewReviewImage = {
  isNew: true,
  pickedUri: 'file:new',
  uri: 'file:new',
  mimeType: 'image/jpeg',
  displayOrder: 4,
  fileName: 'new.jpg',
  isUploading: false,
  isUploaded: true,
  tempImgId: 80,
};

/**
 * With null, neither kind of place has a review, so a load falls back to the empty form.
 */
function setUp(evaluate: typeof evaluation | null) {
  const { visitEvaluateSpot, fetchSpotEvaluate } = fakeBackend({
    Spot: { fetchSpot: () => spot, fetchSpotEvaluate: () => ({ evaluate }), visitEvaluateSpot: () => evaluation },
    IgSpot: { getIgSpot: () => ({ id: 7 }) },
    MySpot: { getEvaluate: () => evaluate as never },
  }).Spot;
  const store = testStore();
  return { store, form: () => store.getState().visitedReviewForm, visitEvaluateSpot, fetchSpotEvaluate };
}

test('a saved review is edited and goes back with the photos that are left', async () => {
  const { store, form, visitEvaluateSpot } = setUp(evaluation);
  // The 2 is the initial rate, which goes before the saved rate of 5.
  expect(await store.dispatch(initForSpot(7, 2))).toBe(true);
  // The calendar stays folded because the review is of a visit already made. The date is held with
  // dashes here and sent with slashes again.
  expect(form()).toMatchObject({ id: 7, reviewRate: 2, isOpenCal: false, visitedDate: '2023-07-09', publish: false });

  store.dispatch(actions.setFormState({ images: [...form().images, newImage] }));
  // Photo 2 is a saved one, so it stays in the list, marked, and the save skips it. The others
  // close the gap: 1 stays 1, 3 becomes 2 and the new one goes from 4 to 3.
  store.dispatch(actions.deleteImage({ uri: '2.jpg' }));
  expect(await store.dispatch(updateEvaluate('Spot', 7))).toBe(true);
  expect(visitEvaluateSpot).toHaveBeenCalledWith(
    expect.objectContaining({
      type: 'Spot',
      visited: true,
      review_rate: 2,
      review_wifi: true,
      visited_date: '2023/07/09',
      images: [
        { id: 1, display_order: 1 },
        { id: 3, display_order: 2 },
        { temp_img_id: 80, display_order: 3 },
      ],
    }),
  );
  // A new photo leaves the list altogether, while 2.jpg, removed above, is still there with its
  // mark.
  store.dispatch(actions.deleteImage(newImage));
  expect(form().images.map(({ uri }) => uri)).toEqual(['1.jpg', '2.jpg', '3.jpg']);
});

test.each([
  ['spot', initForSpot],
  ['Instagram spot', initForIgSpot],
])('the form of a %s without a review keeps nothing of the one before', async (_, load) => {
  const { store, form } = setUp(null);
  // Loading merges its fields into the state, so a field that the empty form did not name would
  // keep its old value. That is why `lastUpdatedAt` has to be set to undefined explicitly.
  store.dispatch(actions.setFormState({ id: 3, reviewText: 'old', lastUpdatedAt: 'old', images: [newImage] }));
  await store.dispatch(load(7));
  expect(form()).toMatchObject({ id: 7, reviewRate: 4, reviewText: '', images: [], isOpenCal: true, publish: true });
  expect(form().lastUpdatedAt).toBeUndefined();
  expect(form().visitedDate).toMatch(/^\d{4}-\d\d-\d\d$/);
});

test('a slow load does not take the place of a newer one', async () => {
  const { store, form, fetchSpotEvaluate } = setUp(null);
  // Holds only the next call, which is the one for place 7 since that load starts first; the load
  // of 8 gets its answer at once.
  const late = hold(fetchSpotEvaluate);
  const slow = store.dispatch(initForSpot(7));
  await store.dispatch(initForSpot(8));
  // By now 8 has begun a newer request, so this review of 7 must not reach the form.
  await late.answer({ evaluate: evaluation });
  await slow;
  expect(form()).toMatchObject({ id: 8, reviewText: '' });
});

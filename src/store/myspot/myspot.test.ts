/*
 * Runs the thunks for Instagram spots against a fake backend and a test store, then looks at the
 * stored entities and the calls made. Replies held back with `hold` let the tests fix the order in
 * which overlapping requests end. The cases cover evaluations, the renaming of a stored spot, and
 * the creation of spots from imported posts.
 */
import { actions } from '@/store/igspotForm/slice';
import { createIgspot, importInstagram, updateName } from '@/store/igspotForm/thunks';
import { getEvaluate, likeIgSpot, nopeIgSpot } from '@/store/myspot/thunks';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { testStore } from '@/testing/testStore';

const liked = { id: 1, ig_spot_id: 5, like_type: 1 };

test('an evaluation goes with a removal or an empty reply, and no older reply brings it back', async () => {
  const { General, MySpot } = fakeBackend({
    General: { likeOfficialIgSpot: () => liked, nothingOfficialIgSpot: () => ({}) },
    MySpot: { getEvaluate: () => null },
  });
  const store = testStore();
  const stored = () => store.getState().entities.igEvaluates[5];
  await store.dispatch(likeIgSpot(5));
  expect(stored()).toEqual(liked);
  await store.dispatch(getEvaluate(5));
  expect(stored()).toBeUndefined();

  await store.dispatch(likeIgSpot(5));
  const [read, like] = [hold(MySpot.getEvaluate), hold(General.likeOfficialIgSpot)];
  // The read starts first and is answered last, after the removal is done, with the liked record:
  // storing that late reply would undo the removal.
  store.dispatch(getEvaluate(5));
  store.dispatch(likeIgSpot(5));
  const removal = store.dispatch(nopeIgSpot(5));
  await like.answer(liked);
  await removal;
  await read.answer(liked);
  expect(stored()).toBeUndefined();
});

test('a change of a stored spot leaves the spot that is being made alone', async () => {
  fakeBackend({ MySpot: { updateMySpot: (id, body) => ({ id, ...body }) } });
  const store = testStore(actions.setFormState({ name: 'new' }));
  expect(await store.dispatch(updateName(5, { name: 'renamed' }))).toBe(true);
  expect(store.getState().entities.igspots[5]?.name).toBe('renamed');
  expect(store.getState().igspotForm.name).toBe('new');
});

test('each post becomes one spot: chosen anew during its creation that one changes, and the next post makes another', async () => {
  // The reply to a creation has no id, so the new spot has to be told from others at the same
  // place: 9 is the one whose `ig_origin_url` is 'first'.
  const { MySpot, Spot } = fakeBackend({
    Instagram: { getInstagramOembed: () => ({ html: '<p>' }) },
    IgSpot: { getIgSpot: (id) => ({ id, ig_origin_url: id === 9 ? 'first' : 'older' }) },
    MySpot: { createMySpot: () => ({}), updateMySpot: (id, body) => ({ id, ...body }) },
  });
  const place = { name: '喫茶', latitude: 35, longitude: 135 };
  const items = (['spot 8', 'myspot 7', 'myspot 9'] as const).map((key) => {
    const [model_type, id] = key.split(' ');
    return { ...place, model_type, id: Number(id) } as never;
  });
  Spot.fetchEvaluateLightSpots.mockReturnValue({ items, meta: {} });
  const store = testStore(actions.setFormState(place));
  await store.dispatch(importInstagram('first'));
  const creation = hold(MySpot.createMySpot);
  store.dispatch(createIgspot());
  store.dispatch(actions.setFormState({ regionId: 2 }));
  // Chosen while the first creation is still held: this ends as an update of spot 9 with the
  // changed region, not as a second creation.
  const again = store.dispatch(createIgspot());
  await store.dispatch(importInstagram('second'));
  // Ends while the first creation is still unanswered, so one post doesn't wait for the other.
  expect(await store.dispatch(createIgspot())).toBe(true);
  expect(MySpot.createMySpot).toHaveBeenLastCalledWith(expect.objectContaining({ ig_origin_url: 'second' }));

  await creation.answer({});
  expect(await again).toBe(true);
  expect(MySpot.createMySpot).toHaveBeenCalledTimes(2);
  expect(MySpot.updateMySpot).toHaveBeenLastCalledWith(9, { region_id: 2 });

  // Brought anew, it is the same spot as long as it shows the same place.
  const importAnew = async (latitude: number) => {
    await store.dispatch(importInstagram('first?copied=again'));
    store.dispatch(actions.setFormState({ latitude }));
    await store.dispatch(createIgspot());
    return MySpot.createMySpot.mock.calls.length;
  };
  // The counts run on from the two creations above: latitude 35 is the same place and adds none,
  // 36 adds a third.
  expect([await importAnew(35), await importAnew(36)]).toEqual([2, 3]);
});

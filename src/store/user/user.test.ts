import type { EFollowResult } from '@/api/enums';
import { actions as discovery } from '@/store/discovery/slice';
import { refreshMyUser } from '@/store/home/thunks';
import { resetAllStates } from '@/store/requests';
import { convertUser } from '@/store/user/records';
import { actions } from '@/store/user/slice';
import { block, fetchMyUser, follow, updateUser } from '@/store/user/thunks';
import { fakeBackend, hold, httpError } from '@/testing/fakeBackend';
import { testStore } from '@/testing/testStore';

test('the former user does not come back with an answer that a logout has overtaken', async () => {
  const store = testStore();
  const { getUser } = fakeBackend().User;
  const late = hold(getUser);
  store.dispatch(fetchMyUser());
  store.dispatch(resetAllStates());
  await late.answer({ id: 1 });
  expect(store.getState().user).toMatchObject({ initialized: false, user: { id: 0 } });

  getUser.mockReturnValue({ id: 2 });
  expect(await store.dispatch(fetchMyUser())).toBe(true);
  expect(store.getState().user).toMatchObject({ initialized: true, user: { id: 2 } });
});

test('the feeds follow a main prefecture that was changed on another device, and areas of the former one go', async () => {
  const { Discovery } = fakeBackend({ User: { getUser: () => ({ id: 1, current_region_id: 27 }) } });
  const store = testStore(
    actions.setMyUser({ id: 1, current_region_id: 1 } as never),
    discovery.currentRegion.setAreaId(3),
  );
  store.dispatch(discovery.currentRegion.confirm());
  await store.dispatch(refreshMyUser());
  await store.dispatch(refreshMyUser());
  expect(store.getState().discovery.currentRegion.filter).toMatchObject({ areaIds: [], tempRegionId: 27 });
  expect(Discovery.searchDiscoverySpots).toHaveBeenCalledTimes(1);
});

test.each(['before', 'after'])(
  'a main prefecture changed on this device is no news to the feeds, be the record there %s the answer to that',
  async (when) => {
    const { getUser, updateUser: change } = fakeBackend().User;
    const store = testStore(discovery.currentRegion.setAreaId(3), discovery.currentRegion.confirm());
    const late = [hold(getUser), hold(change)];
    store.dispatch(refreshMyUser());
    store.dispatch(updateUser({ current_region_id: 27 }));
    for (const request of when === 'before' ? late : late.reverse()) {
      await request.answer({ id: 1, current_region_id: 27 });
    }
    expect(store.getState().user.user.current_region_id).toBe(27);
    expect(store.getState().discovery.currentRegion.filter.areaIds).toEqual([3]);
  },
);

test.each([
  ['followed', follow, 0, { isFollowing: true, isRequesting: false, isBlocking: false }],
  ['asked', follow, 1, { isFollowing: false, isRequesting: true, isBlocking: false }],
  ['out of reach', follow, 2, { isFollowing: false, isRequesting: false, isBlocking: false }],
  ['blocked', block, 0, { isFollowing: false, isRequesting: false, isFollower: false, isBlocking: true }],
])('a user who is %s then', async (_, change, result, expected) => {
  const store = testStore();
  fakeBackend({ Follow: { follow: () => ({ result: result as EFollowResult }) }, User: { blockUser: () => ({}) } });
  const user = convertUser({ id: 5, is_following: false, is_follower: true, is_requesting: false } as never);
  store.dispatch(actions.setUserRecords([{ ...user, isBlocking: false }]));
  expect(await store.dispatch(change(5))).toBe(true);
  expect(store.getState().entities.users[5]).toMatchObject(expected);
  expect(await store.dispatch(change(6))).toBe(true);
  expect(Object.keys(store.getState().entities.users)).toEqual(['5']);
});

test('a profile that the backend refuses stays as it was', async () => {
  const store = testStore();
  store.dispatch(actions.setMyUser({ ...store.getState().user.user, display_name: '旅人' }));
  fakeBackend().User.updateUser.mockRejectedValue(httpError(422));
  await expect(store.dispatch(updateUser({ displayName: '' }))).rejects.toThrow();
  expect(store.getState().user.user.display_name).toBe('旅人');
});

import { fetchRegions } from '@/store/masters/thunks';
import { likeIgSpot } from '@/store/myspot/thunks';
import { resetAllStates } from '@/store/requests';
import { actions } from '@/store/user/slice';
import { follow, resetNewOfficialized, updateUser } from '@/store/user/thunks';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { testStore } from '@/testing/testStore';
import { AlertHelper } from '@/utils/AlertHelper';

it('after a logout the answers to the former user change nothing, and nobody hears of them', async () => {
  const { Follow, User, General } = fakeBackend();
  const { dispatch, getState } = testStore();
  const [followed, dismissed, refused] = [
    hold(Follow.follow),
    hold(User.offNewOfficialized),
    hold(General.likeOfficialIgSpot),
  ];
  const banner = jest.fn();
  AlertHelper.setAlert(banner);
  const screen = jest.fn();
  for (const request of [follow(7), resetNewOfficialized(), likeIgSpot(1)]) void dispatch(request).then(screen);

  dispatch(resetAllStates());
  dispatch(actions.setUserRecords([{ id: 7, isFollowing: false } as never]));
  dispatch(actions.setNewOfficialized({ new_officialized: true }));
  const ofNextUser = getState();
  await followed.answer({ result: 0 });
  await dismissed.answer({});
  await refused.fail();

  expect(getState()).toBe(ofNextUser);
  expect(banner).not.toHaveBeenCalled();
  expect(screen).not.toHaveBeenCalled();
});

it('master data that a logout overtakes is kept', async () => {
  const late = hold(fakeBackend().Constant.fetchRegions);
  const { dispatch, getState } = testStore();
  const loading = dispatch(fetchRegions());
  dispatch(resetAllStates());
  await late.answer({ regions: [{ id: 13 }] } as never);
  expect(await loading).toBe(true);
  expect(getState().regions.recordIds).toEqual([13]);
});

it('a change that gets no answer holds up the next one of its list for a minute, not for ever', async () => {
  jest.useFakeTimers();
  const { updateUser: change } = fakeBackend().User;
  const { dispatch } = testStore();
  for (const displayName of ['A', 'B']) {
    hold(change);
    void dispatch(updateUser({ displayName }));
  }
  await jest.advanceTimersByTimeAsync(59_000);
  expect(change).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(1000);
  expect(change).toHaveBeenCalledTimes(2);
});

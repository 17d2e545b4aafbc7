/*
 * Runs a chain of actions through the notices reducer and checks after each step whether the badge
 * is on.
 */
import { actions, initialState, reducer } from '@/store/notices/slice';

const notice = (id: number) => ({ id, checked: false }) as never;

test('the badge stays until both kinds of notices are read', () => {
  const steps = [
    [actions.fetchPersonalNotices({ notices: [notice(1), notice(2)], unread_count: 2 }), true],
    [actions.fetchEveryoneNotices({ notices: [notice(1)], unread_count: 0 }), true],
    [actions.readNotice({ noticeId: 1, everyoneNoticesUnreadCount: 0, personalNoticesUnreadCount: 1 }), true],
    [actions.readAllEveryoneNotices(), true],
    [actions.readAllPersonalNotices(), false],
  ] as const;
  let state = initialState();
  for (const [action, hasNewMessage] of steps) {
    state = reducer(state, action);
    // The unread sums are 2, 2, 1, 1 and 0; the type beside the flag shows in a failure which step
    // it was.
    expect([action.type, state.hasNewMessage]).toEqual([action.type, hasNewMessage]);
  }
  expect([...state.personalNotices, ...state.allUserNotices].every(({ checked }) => checked)).toBe(true);
});

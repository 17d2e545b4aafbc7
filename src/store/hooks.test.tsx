import { act, renderHook } from '@testing-library/react-native';
import { useEffect, type PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { useAppDispatch } from '@/store/hooks';
import { resetAllStates } from '@/store/requests';
import { actions } from '@/store/user/slice';
import { testStore } from '@/testing/testStore';

test("what a former user's screen still dispatches is dropped; a screen that stays goes on for the next user", () => {
  const store = testStore();
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { result, rerender } = renderHook(useAppDispatch, { wrapper });
  const asked = result.current;
  rerender({});
  expect(result.current).toBe(asked);

  act(() => void asked(resetAllStates()));
  const send = jest.fn();
  asked(send);
  asked(actions.setSpecialNotification(true));
  expect(send).not.toHaveBeenCalled();
  expect(store.getState().user.sp_notification).toBe(false);
  result.current(send);
  expect(send).toHaveBeenCalledTimes(1);

  const listen = () => () => {};
  const lateEffect = renderHook(() => useEffect(() => asked(listen), []));
  expect(lateEffect.unmount).not.toThrow();
});

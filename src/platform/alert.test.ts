import { Alert, AppState, type AppStateStatus, type GestureResponderEvent } from 'react-native';
import { alert } from '@/platform/alert';
import { refuseSecondTaps } from '@/platform/secondTap';

jest.mock('@/platform/device', () => ({ ...jest.requireActual('@/platform/device'), isAndroid: true }));

test('what Android is asked to tell while the app is away is told on return, once', () => {
  const shown = jest.spyOn(Alert, 'alert').mockImplementation();
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener as (state: AppStateStatus) => void);
    return { remove: () => void listeners.delete(listener as (state: AppStateStatus) => void) };
  });
  const becomes = (state: AppStateStatus) => {
    jest.replaceProperty(AppState, 'currentState', state);
    listeners.forEach((listener) => listener(state));
  };

  becomes('background');
  alert('保存できませんでした');
  expect(shown).not.toHaveBeenCalled();
  becomes('active');
  becomes('background');
  becomes('active');
  expect(shown).toHaveBeenCalledTimes(1);
});

test('a question that is answered by a second tap, unread, is asked again', () => {
  jest.useFakeTimers();
  const shown = jest.spyOn(Alert, 'alert').mockReset();
  const clear = jest.fn();
  const answer = () => shown.mock.lastCall?.[2]?.[0]?.onPress?.();
  refuseSecondTaps().onStartShouldSetResponderCapture?.({ nativeEvent: {} } as GestureResponderEvent);
  alert('日付をクリアしますか？', undefined, [{ text: 'クリア', onPress: clear }]);
  jest.advanceTimersByTime(300);
  answer();
  expect(shown).toHaveBeenCalledTimes(2);
  expect(clear).not.toHaveBeenCalled();

  jest.advanceTimersByTime(300);
  answer();
  expect(clear).toHaveBeenCalledTimes(1);
});

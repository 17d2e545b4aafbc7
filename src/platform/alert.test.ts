import { Alert, AppState, type AppStateStatus } from 'react-native';
import { alert } from '@/platform/alert';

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

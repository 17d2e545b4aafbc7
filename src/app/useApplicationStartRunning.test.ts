import { act, renderHook } from '@testing-library/react-native';
import { useApplicationStartRunning } from '@/app/useApplicationStartRunning';
import { useAuthentificationListener } from '@/app/useAuthentificationListener';
import { hideSplash } from '@/platform/splash';

jest.mock('@/app/useAuthentificationListener', () => ({ useAuthentificationListener: jest.fn() }));
jest.mock('@/platform/splash', () => ({ hideSplash: jest.fn() }));

it.each([
  ['once the app is there', async () => {}, 100],
  ['while it still loads, if that takes long', () => new Promise(() => undefined), 3000],
])('takes the splash screen away %s', async (_, load, after) => {
  jest.useFakeTimers();
  jest.mocked(hideSplash).mockClear();
  renderHook(() => useApplicationStartRunning(load as never, false));
  await act(async () => jest.mocked(useAuthentificationListener).mock.lastCall?.[0]('completed'));
  await act(() => jest.advanceTimersByTimeAsync(after - 1));
  expect(hideSplash).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(hideSplash).toHaveBeenCalled();
});

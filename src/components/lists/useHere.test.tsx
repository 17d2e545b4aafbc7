import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { useHere } from '@/components/lists/useHere';
import { whenFound } from '@/platform/location';

test('distances are measured from where the list last answered, or the app was returned to', async () => {
  const walkTo = (latitude: number) => jest.mocked(whenFound).mockResolvedValue({ latitude, longitude: 139 });
  const listener = jest.spyOn(AppState, 'addEventListener');
  AppState.currentState = 'active';
  walkTo(35);
  const { result, rerender } = renderHook<ReturnType<typeof useHere>, boolean>(useHere, { initialProps: true });
  const latitude = async () => {
    await act(async () => {});
    return result.current?.latitude;
  };
  expect(await latitude()).toBe(35);

  walkTo(36);
  rerender(false);
  expect(await latitude()).toBe(36);

  walkTo(37);
  const change = listener.mock.calls[0]![1];
  change('background');
  change('active');
  expect(await latitude()).toBe(37);
  jest.mocked(whenFound).mockResolvedValue(null);
  rerender(true);
  expect(await latitude()).toBe(37);
});

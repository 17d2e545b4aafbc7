import { act, renderHook } from '@testing-library/react-native';
import { useAfterTyping } from '@/utils/useAfterTyping';

jest.useFakeTimers();
const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms));

test('a burst of typing is one search, an emptied field another, and a closed screen none', () => {
  const search = jest.fn();
  const { rerender: type, unmount } = renderHook((text: string) => useAfterTyping(text, 400, search), {
    initialProps: '',
  });
  wait(400);
  for (const text of ['k', 'ky', 'kyoto']) {
    type(text);
    wait(399);
  }
  wait(1);
  type('');
  wait(400);
  type('nara');
  unmount();
  wait(400);
  expect(search.mock.calls).toEqual([['kyoto'], ['']]);
});

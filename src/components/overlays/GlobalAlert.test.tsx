import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { GlobalAlert } from '@/components/overlays/GlobalAlert';
import { AlertHelper } from '@/utils/AlertHelper';

beforeEach(() => jest.useFakeTimers());

test("a refusal's words stay for three seconds", () => {
  render(<GlobalAlert />);
  act(() => AlertHelper.showError({ response: { data: { code: 'full', message: '満員です' } } }));
  act(() => jest.advanceTimersByTime(2999));
  expect(screen.getByText('満員です')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(1));
  expect(screen.queryByText('満員です')).toBeNull();
});

test('a banner lies in the modal that covers the screen, and stays on the screen once that closes', () => {
  const hosts = (...names: string[]) => (
    <>
      {names.map((name) => (
        <GlobalAlert key={name} />
      ))}
    </>
  );
  const { rerender } = render(hosts('screen', 'modal'));
  act(() => AlertHelper.show('info', '保存しました'));
  expect(screen.getAllByText('保存しました')).toHaveLength(1);

  rerender(hosts('screen'));
  expect(screen.getAllByText('保存しました')).toHaveLength(1);
});

test('a banner is read out as it appears, and not again for each request that failed for the same reason', () => {
  const announced = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear();
  render(<GlobalAlert />);
  for (const message of ['圏外です', '圏外です', '満員です']) act(() => AlertHelper.show('error', message));
  expect(announced.mock.calls.map(([text]) => text)).toEqual(['圏外です', '満員です']);
});

import { Picker } from '@react-native-picker/picker';
import { act, render, screen } from '@testing-library/react-native';
import { SystemListPicker } from '@/platform/pickers';

test.each([
  ['a choice is not taken back as the list closes', [26], [[26]]],
  ['a list that closes without a choice says so', [], [[]]],
])('%s', (_, chosen, told) => {
  const onEnd = jest.fn();
  render(<SystemListPicker options={[{ label: '京都', value: 26 }]} onEnd={onEnd} />);
  const { onValueChange, onBlur } = screen.UNSAFE_getByType(Picker).props;
  // In one go, as a busy phone tells them.
  act(() => {
    for (const value of chosen) onValueChange(value);
    onBlur();
  });
  expect(onEnd.mock.calls).toEqual(told);
});

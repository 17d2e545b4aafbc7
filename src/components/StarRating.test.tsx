/*
 * Checks which star counts as chosen: at first, after a tap, and after the parent passes a
 * different initial value.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { StarRating } from '@/components/StarRating';

const chosen = () => screen.getByRole('radio', { checked: true }).props.accessibilityLabel;

test('a tap sets the rating, until the owner gives another one', () => {
  const onChangeValue = jest.fn();
  // 3.5 is rounded down for the choice, so position 3 is the checked one.
  const { rerender } = render(<StarRating initialValue={3.5} maxCount={5} onChangeValue={onChangeValue} />);
  expect(chosen()).toBe('3 / 5');

  fireEvent.press(screen.getByLabelText('4 / 5'));
  expect(chosen()).toBe('4 / 5');
  expect(onChangeValue).toHaveBeenCalledWith(4);

  rerender(<StarRating initialValue={1} maxCount={5} onChangeValue={onChangeValue} />);
  expect(chosen()).toBe('1 / 5');
});

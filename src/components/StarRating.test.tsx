import { fireEvent, render, screen } from '@testing-library/react-native';

import { StarRating } from '@/components/StarRating';

const filled = () => screen.getAllByRole('button', { selected: true }).length;

test('a tap sets the rating, until the owner gives another one', () => {
  const onChangeValue = jest.fn();
  const { rerender } = render(<StarRating initialValue={3.5} maxCount={5} onChangeValue={onChangeValue} />);
  expect(filled()).toBe(3);

  fireEvent.press(screen.getByLabelText('4 / 5'));
  expect(filled()).toBe(4);
  expect(onChangeValue).toHaveBeenCalledWith(4);

  rerender(<StarRating initialValue={1} maxCount={5} onChangeValue={onChangeValue} />);
  expect(filled()).toBe(1);
});

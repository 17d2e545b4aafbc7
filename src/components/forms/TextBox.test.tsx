import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { TextBox } from '@/components/forms/TextBox';
import { Translator } from '@/i18n/Translator';

test('a default text that comes early fills the field, a later one leaves what the user typed', () => {
  jest.useFakeTimers();
  const onPressDelete = jest.fn();
  const box = (defaultValue: string) => (
    <TextBox testID="box" showDeleteButton defaultValue={defaultValue} onPressDelete={onPressDelete} />
  );
  const value = () => screen.getByTestId('box').props.value;
  const { rerender } = render(box(''));

  act(() => jest.advanceTimersByTime(200));
  rerender(box('京都'));
  expect(value()).toBe('京都');

  act(() => jest.advanceTimersByTime(300));
  fireEvent.changeText(screen.getByTestId('box'), '京都と奈良');
  rerender(box('京都'));
  rerender(box('大阪'));
  expect(value()).toBe('京都と奈良');

  fireEvent.press(screen.getByLabelText(Translator.t('general.btn.clear')));
  expect(value()).toBe('');
  expect(onPressDelete).toHaveBeenCalledTimes(1);
});

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { Picture } from '@/components/pictures/Picture';
import { onConnected } from '@/platform/network';

jest.mock('@/platform/network', () => ({ onConnected: jest.fn() }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a picture that failed is loaded again when the network returns, and else only twice', () => {
  const reload = jest.spyOn(Image.prototype, 'reloadAsync').mockResolvedValue();
  const networkReturns = () => act(() => jest.mocked(onConnected).mock.calls[0]![0]());
  const picture = () => screen.getByLabelText('Kyoto');
  const fail = () => fireEvent(picture(), 'error', { nativeEvent: {} });

  render(<Picture label="Kyoto" source="https://pictures/1.jpg" />);
  networkReturns();
  expect(reload).not.toHaveBeenCalled();

  fail();
  act(() => jest.advanceTimersByTime(15_000));
  expect(reload).toHaveBeenCalledTimes(1);
  fail();
  act(() => jest.advanceTimersByTime(3_600_000));
  expect(reload).toHaveBeenCalledTimes(2);
  networkReturns();
  expect(reload).toHaveBeenCalledTimes(3);

  // A row of a list is used again for another picture.
  screen.rerender(<Picture label="Kyoto" source="https://pictures/2.jpg" />);
  networkReturns();
  expect(reload).toHaveBeenCalledTimes(3);
  fail();
  fireEvent(picture(), 'load', { nativeEvent: {} });
  networkReturns();
  expect(reload).toHaveBeenCalledTimes(3);
});

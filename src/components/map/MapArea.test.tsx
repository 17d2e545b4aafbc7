import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { MapArea } from '@/components/map/MapArea';
import { Translator } from '@/i18n/Translator';
import { findUser } from '@/platform/location';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

test.each([
  ['moves the map to the user', 1, () => {}],
  [
    'leaves it to whoever has touched it meanwhile',
    0,
    () => fireEvent(screen.UNSAFE_root.findByType('MapView' as never), 'touchStart'),
  ],
])('a position that is found late %s', async (_, moves, use) => {
  jest.useFakeTimers();
  const animateToRegion = jest.fn();
  let find = (_: object) => {};
  jest.mocked(findUser).mockReturnValue(new Promise((resolve) => (find = resolve as never)));
  render(<MapArea onPressRoute={() => {}} />, { createNodeMock: () => ({ animateToRegion }) });

  fireEvent.press(screen.getByText(Translator.t('general.term.currentLocation')));
  jest.advanceTimersByTime(5000);
  use();
  await act(async () => find({ latitude: 35, longitude: 139 }));
  expect(animateToRegion).toHaveBeenCalledTimes(moves);
});

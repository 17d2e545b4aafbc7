import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { MapArea } from '@/components/map/MapArea';
import { Translator } from '@/i18n/Translator';
import type { AppMapHandle } from '@/platform/AppMap.types';
import { findUser } from '@/platform/location';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

const region = { latitude: 34, longitude: 135, latitudeDelta: 1, longitudeDelta: 1 };

test.each<[string, number, (map: AppMapHandle) => void]>([
  ['moves the map to the user', 1, () => {}],
  ['does so too if only the app has nudged the map', 2, (map) => map.animateToRegion(region, { isNudge: true })],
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
  const map = createRef<AppMapHandle>();
  render(<MapArea mapRef={map} onPressRoute={() => {}} />, { createNodeMock: () => ({ animateToRegion }) });

  fireEvent.press(screen.getByText(Translator.t('general.term.currentLocation')));
  jest.advanceTimersByTime(5000);
  use(map.current!);
  await act(async () => find({ latitude: 35, longitude: 139 }));
  expect(animateToRegion).toHaveBeenCalledTimes(moves);
});

import { render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { AppMap } from '@/platform/AppMap';
import type { AppMapHandle } from '@/platform/AppMap.types';

jest.mock('@/platform/device', () => ({ ...jest.requireActual('@/platform/device'), isIOS: false, isAndroid: true }));

test('an Android build without a maps key mounts no map, which would end it, but moves like one', () => {
  const map = createRef<AppMapHandle>();
  const onMapReady = jest.fn();
  const onMoved = jest.fn();
  render(<AppMap ref={map} onMapReady={onMapReady} onRegionChangeComplete={onMoved} />);
  expect(screen.UNSAFE_root.findAllByType('MapView' as never)).toEqual([]);
  expect(screen.getByText(/no maps key/)).toBeOnTheScreen();
  expect(onMapReady).toHaveBeenCalledTimes(1);

  map.current?.fitToCoordinates([
    { latitude: 35, longitude: 135 },
    { latitude: 36, longitude: 139 },
  ]);
  expect(onMoved.mock.lastCall[0]).toMatchObject({ latitude: 35.5, longitude: 137 });
  expect(onMoved.mock.lastCall[0].longitudeDelta).toBeGreaterThan(4);
  map.current?.animateCamera({ center: { latitude: 34, longitude: 135 } });
  expect(onMoved.mock.lastCall[0]).toMatchObject({ latitude: 34, longitude: 135 });
  expect(onMoved.mock.lastCall[0].longitudeDelta).toBeGreaterThan(4);
});

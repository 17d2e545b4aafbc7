import { useIsFocused } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useEffect, useImperativeHandle } from 'react';
import { Text } from 'react-native';
import { AppMap, Marker } from '@/platform/AppMap';
import type { AppMapHandle, AppMapProps } from '@/platform/AppMap.types';
import { AppMap as BrowserMap } from '@/platform/AppMap.web';

jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn(() => true) }));
jest.mock('maplibre-gl', () => ({}), { virtual: true });
const mockCamera = { animateToRegion: jest.fn(), animateCamera: jest.fn(), usedAt: () => 0, wasMoved: () => false };
jest.mock('@/platform/webMap', () => ({ WebMap: MockWebMap }));
function MockWebMap({ ref, onMapReady }: AppMapProps) {
  useImperativeHandle(ref, () => mockCamera as never);
  useEffect(() => onMapReady?.(), [onMapReady]);
  return null;
}

const kyoto = { latitude: 35, longitude: 135.75 };
const tokyo = { latitude: 35.68, longitude: 139.77 };

test('a map is fitted to several places as they are, and to a single one with its surroundings', () => {
  const map = createRef<AppMapHandle>();
  const fitToCoordinates = jest.fn();
  render(<AppMap ref={map} />, { createNodeMock: () => ({ fitToCoordinates }) });

  map.current?.fitToCoordinates([kyoto, tokyo], { animated: false });
  expect(fitToCoordinates).toHaveBeenLastCalledWith([kyoto, tokyo], { animated: false });

  map.current?.fitToCoordinates([kyoto]);
  const [southWest, northEast] = fitToCoordinates.mock.lastCall[0];
  expect(southWest.latitude).toBeLessThan(kyoto.latitude);
  expect(northEast.longitude).toBeGreaterThan(kyoto.longitude);
});

test("a pointer's lower end stands on its place on Apple's map, which centres what it shows", () => {
  render(
    <Marker coordinate={kyoto}>
      <Text>pointer</Text>
    </Marker>,
  );
  const marker = screen.UNSAFE_root.findByType('Marker' as never);
  fireEvent(screen.getByText('pointer'), 'layout', { nativeEvent: { layout: { height: 30 } } });
  expect(marker.props.centerOffset).toEqual({ x: 0, y: -15 });
});

test('a map looks for the position only while its screen is in view', () => {
  const map = () => screen.UNSAFE_root.findByType('MapView' as never).props;
  render(<AppMap showsUserLocation />);
  expect(map().showsUserLocation).toBe(true);
  jest.mocked(useIsFocused).mockReturnValue(false);
  screen.rerender(<AppMap showsUserLocation />);
  expect(map().showsUserLocation).toBe(false);
});

test('in a browser a map goes where it was last sent before its code had come', async () => {
  const map = createRef<AppMapHandle>();
  // What is fitted to the places as the map gets ready would take it away again.
  const onMapReady = jest.fn(() => expect(map.current?.wasMoved()).toBe(true));
  render(<BrowserMap ref={map} onMapReady={onMapReady} />);
  map.current?.animateCamera({ center: kyoto });
  map.current?.animateToRegion({ ...tokyo, latitudeDelta: 1, longitudeDelta: 1 });
  expect(map.current?.usedAt()).toBeGreaterThan(0);
  await act(async () => fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 390, height: 600 } } }));
  expect(onMapReady).toHaveBeenCalled();
  expect(mockCamera.animateToRegion).toHaveBeenCalledWith(expect.objectContaining(tokyo));
  expect(mockCamera.animateCamera).not.toHaveBeenCalled();
});

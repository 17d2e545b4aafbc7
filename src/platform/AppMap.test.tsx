import { useIsFocused } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { AppMap, Marker } from '@/platform/AppMap';
import type { AppMapHandle } from '@/platform/AppMap.types';

jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn(() => true) }));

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

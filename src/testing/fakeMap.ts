import { act, fireEvent, screen } from '@testing-library/react-native';
import { useImperativeHandle, useLayoutEffect } from 'react';
import type { AppMapProps } from '@/platform/AppMap.types';

let handlers: AppMapProps = {};

const camera = {
  animateToRegion: jest.fn(),
  animateCamera: jest.fn(),
  fitToCoordinates: jest.fn(),
  wasMoved: jest.fn(() => false),
};
beforeEach(() => Object.values(camera).forEach((move) => move.mockClear()));

/** What a screen asks of its map's camera, and what a test has that map report. */
export const fakeMap = {
  ...camera,
  layOut: () =>
    fireEvent(screen.getByTestId('spot-map'), 'layout', { nativeEvent: { layout: { width: 390, height: 600 } } }),
  getReady: () => act(() => handlers.onMapReady?.()),
  /** The end of a move. */
  settle: (latitude = 35) =>
    act(async () =>
      handlers.onRegionChangeComplete?.({ latitude, longitude: 139, latitudeDelta: 1, longitudeDelta: 1 }),
    ),
};

/** With `Marker`, in place of `platform/AppMap`. */
export function AppMap({ ref, ...props }: AppMapProps) {
  useImperativeHandle(ref, () => ({ ...camera, usedAt: () => 0 }));
  useLayoutEffect(() => {
    handlers = props;
  });
  return null;
}

export const Marker = () => null;

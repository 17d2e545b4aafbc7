import { act, fireEvent, screen } from '@testing-library/react-native';
import type { AppMapProps } from '@/platform/AppMap.types';
import { StandardMap } from '@/screens/map/StandardMap/StandardMap';
import { fakeBackend } from '@/testing/fakeBackend';
import { renderScreen } from '@/testing/renderScreen';

const mockMap = { props: {} as AppMapProps, animateToRegion: jest.fn(), animateCamera: jest.fn() };
jest.mock('@/platform/AppMap', () => ({
  Marker: () => null,
  AppMap(props: AppMapProps) {
    mockMap.props = props;
    Object.assign(props.ref!, { current: mockMap });
    return null;
  },
}));

const place = (id: number, type: 'standard' | 'instagram') => ({
  id,
  type,
  key: `${type}_${id}`,
  name: type,
  latitude: 35,
  longitude: 139,
});
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const settle = () =>
  act(async () =>
    mockMap.props.onRegionChangeComplete!({ latitude: 35, longitude: 139, latitudeDelta: 1, longitudeDelta: 1 }),
  );

async function open(params?: { item: { latitude: number; longitude: number } }) {
  jest.useFakeTimers();
  mockMap.animateToRegion.mockClear();
  const backend = fakeBackend({
    Map: { searchByRegion: () => ({ items: [place(5, 'standard'), place(5, 'instagram')] }) },
  });
  const app = renderScreen(<StandardMap />, { route: 'app/map/main', params });
  await wait(0);
  fireEvent(screen.getByTestId('spot-map'), 'layout', { nativeEvent: { layout: { width: 390, height: 600 } } });
  return { ...app, searches: backend.Map.searchByRegion };
}
afterEach(() => jest.useRealTimers());

test('a given place waits for a slow map, and is searched though the camera reports no move', async () => {
  const { searches } = await open({ item: { latitude: 34, longitude: 135 } });
  await wait(3000);
  expect(mockMap.animateToRegion).not.toHaveBeenCalled();
  act(() => mockMap.props.onMapReady!());
  expect(mockMap.animateToRegion.mock.calls).toEqual([
    [expect.objectContaining({ latitude: 34, latitudeDelta: 0.003 })],
  ]);
  await wait(1000);
  expect(searches).toHaveBeenCalledTimes(1);
});

test('quick taps on two cards search for nothing, and a second tap opens the place by its kind', async () => {
  const { searches, currentRoute } = await open();
  await settle();
  fireEvent.press(screen.getByLabelText('standard'));
  await wait(900);
  fireEvent.press(screen.getByLabelText('instagram'));
  await wait(600);
  await settle();
  expect(searches).toHaveBeenCalledTimes(1);

  await wait(500);
  await settle();
  expect(searches).toHaveBeenCalledTimes(2);
  fireEvent.press(screen.getByLabelText('instagram'));
  expect(currentRoute()).toEqual({ name: 'igspot/main', params: { igspotId: 5 } });
});

import { fireEvent, screen, within } from '@testing-library/react-native';
import { MyPilvoMap, PlaylistMap } from '@/screens/map/ListMap/listMaps';
import { fakeBackend } from '@/testing/fakeBackend';
import { fakeMap } from '@/testing/fakeMap';
import { renderScreen } from '@/testing/renderScreen';

jest.mock('@/platform/AppMap', () => jest.requireActual('@/testing/fakeMap'));

const places = (...names: string[]) => ({
  items: names.map((name) => {
    const id = name.charCodeAt(0);
    return { id, key: `spot_${id}`, type: 'standard' as const, name, latitude: 35, longitude: 139 };
  }),
});

test('the search after a card’s tap leaves that card where it is, and the next move’s search brings its own', async () => {
  const cards = () =>
    within(screen.getByTestId('map-cards'))
      .getAllByRole('button')
      .map((card) => card.props.accessibilityLabel);
  const now = jest.spyOn(Date, 'now');
  const answers = [places('a', 'b', 'c'), places('d', 'b'), places('e', 'b')];
  fakeBackend({ Map: { mypilvoSearchByRegion: () => answers.shift()! } });
  renderScreen(<MyPilvoMap />, { route: 'mypilvo/map' });
  fakeMap.layOut();
  await fakeMap.settle();
  expect(cards()).toEqual(['a', 'b', 'c']);

  fireEvent.press(screen.getByLabelText('b'));
  await fakeMap.settle();
  expect(cards()).toEqual(['a', 'b', 'c', 'd']);

  now.mockReturnValue(Date.now() + 2000);
  await fakeMap.settle();
  expect(cards()).toEqual(['e', 'b']);
});

test.each([
  [false, 1],
  [true, 0],
])('a playlist that loads late is brought into view, but not before who has moved the map: %s', async (moved, fits) => {
  fakeMap.wasMoved.mockReturnValueOnce(moved);
  fakeBackend({ Map: { searchPlaylistMarkers: () => places('a') } });
  renderScreen(<PlaylistMap />, { route: 'playlist/map', params: { playlistId: 5, searchType: 'batch' } });
  fakeMap.getReady();
  await screen.findByLabelText('a');
  expect(fakeMap.fitToCoordinates).toHaveBeenCalledTimes(fits);
});

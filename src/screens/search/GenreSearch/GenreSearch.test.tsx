import { act, fireEvent, screen } from '@testing-library/react-native';
import { Translator } from '@/i18n/Translator';
import { WheelPicker } from '@/platform/pickers';
import { GenreSearch } from '@/screens/search/GenreSearch/GenreSearch';
import { convertArea, convertRegion } from '@/store/masters/records';
import { areas, regions } from '@/store/masters/slice';
import { selectSpotSearchTitle } from '@/store/ui/search/selectors';
import { actions as user } from '@/store/user/slice';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { renderScreen } from '@/testing/renderScreen';
import { testStore } from '@/testing/testStore';

Translator.locale = 'ja';

const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));

function open() {
  const backend = fakeBackend();
  const store = testStore(
    user.setMyUser({ id: 1, current_region_id: 1 } as never),
    regions.actions.setRecords([
      convertRegion({ id: 1, name: '東京' } as never),
      convertRegion({ id: 26, name: '京都' } as never),
    ]),
    areas.actions.setRecords([convertArea({ id: 5, region_id: 26, name: '嵐山' } as never)]),
  );
  return { ...renderScreen(<GenreSearch />, { route: 'app/search/genre-search', store }), backend };
}

/** On iOS: turns the wheel from Tokyo to Kyoto, chooses an area there and taps Search twice. */
async function searchInKyoto() {
  const { backend, ...view } = open();
  await press('東京');
  act(() => screen.UNSAFE_getByType(WheelPicker).props.onChange(26));
  await press('完了');
  await press('嵐山');
  const update = hold(backend.User.updateUser);
  await press('検索');
  await press('検索');
  expect(backend.User.updateUser).toHaveBeenCalledTimes(1);
  return { ...view, update, feed: backend.Playlist.fetchHomePlaylists };
}

it('stores the new prefecture and keeps the chosen area in the title', async () => {
  const { store, update, feed, currentRoute } = await searchInKyoto();
  await act(() => update.answer({ id: 1, current_region_id: 26 }));
  expect(currentRoute().name).toBe('app/search/result-list');
  expect(selectSpotSearchTitle(store.getState())).toBe('嵐山');
  expect(feed).toHaveBeenCalled();
});

it('searches all the same when the prefecture could not be stored, and leaves the feeds alone', async () => {
  const { store, update, feed, currentRoute } = await searchInKyoto();
  await act(() => update.fail());
  expect(await screen.findByText('エラーが発生しました')).toBeTruthy();
  expect(currentRoute().name).toBe('app/search/result-list');
  expect(selectSpotSearchTitle(store.getState())).toBe('嵐山');
  expect(feed).not.toHaveBeenCalled();
});

it('leaves a main prefecture alone that is not changed here: another device may have done so', async () => {
  const { backend, currentRoute } = open();
  await press('検索');
  expect(currentRoute().name).toBe('app/search/result-list');
  expect(backend.User.updateUser).not.toHaveBeenCalled();
});

import { convertStation } from '@/store/masters/records';
import { stations } from '@/store/masters/slice';
import { selectPlaylistSuggests, selectSpotSuggests, type SuggestSection } from '@/store/ui/searchSuggest/selectors';
import { actions } from '@/store/ui/searchSuggest/slice';
import { fetchSpotSuggests } from '@/store/ui/searchSuggest/thunks';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { testStore } from '@/testing/testStore';

const titlesOf = (sections: SuggestSection[]) => sections.flatMap(({ data }) => data.map(({ title }) => title));

it('offers the places that have something to show, in either case and without their prefecture', () => {
  const station = (id: number, name: string, has_spots: boolean) =>
    convertStation({ id, name, region_id: 99, has_spots, has_playlists: !has_spots, latitude: 35, longitude: 139 });
  const state = testStore(
    stations.actions.setRecords([
      station(1, 'Ueno', true),
      station(2, 'Yoyogi-uehara', false),
      station(3, 'Ginza', true),
    ]),
  ).getState();
  expect(titlesOf(selectSpotSuggests(state, 'uE'))).toEqual(['Ueno']);
  expect(titlesOf(selectPlaylistSuggests(state, 'uE'))).toEqual(['Yoyogi-uehara']);
});

it('drops the reply to a text once the user has typed on', async () => {
  const { searchSpotsByName } = fakeBackend().Spot;
  const store = testStore(actions.setSuggestSearchText('そ'));
  const late = hold(searchSpotsByName);
  store.dispatch(fetchSpotSuggests('そ'));
  store.dispatch(actions.setSuggestSearchText('すし'));
  await late.answer({ items: [{ id: 1, name: 'そば屋' }] });
  expect(selectSpotSuggests(store.getState(), 'すし')).toEqual([]);

  searchSpotsByName.mockReturnValueOnce({ items: [{ id: 2, name: 'すし屋', station_id: 404 }] });
  await store.dispatch(fetchSpotSuggests('すし'));
  expect(titlesOf(selectSpotSuggests(store.getState(), 'すし'))).toEqual(['すし屋']);
});

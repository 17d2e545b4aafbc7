import { createSelector } from '@reduxjs/toolkit';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { allAreasLabel } from '@/store/filter/labels';
import { forTypedText } from '@/store/forTypedText';
import type { AreaRecord, RegionRecord } from '@/store/masters/records';
import { selectAreas, selectRegions, selectStations } from '@/store/masters/selectors';
import type { RootState } from '@/store/rootReducer';
import type { Coordinates } from '@/utils/coordinates';
import { RegionTypes } from '@/utils/regions';

type Row = { id: number; title: string; detail: string };

/** "qorvan" is a stop of the partner's buses. */
export type PlaceRow = Row & Coordinates & { type: 'region' | 'area' | 'station' | 'qorvan'; regionId: number };
export type SuggestRow = PlaceRow | (Row & { type: 'spot'; closed: boolean }) | (Row & { type: 'playlist' });
export type SuggestSection = { title: string; data: SuggestRow[] };

export const selectSearchText = (state: RootState) => state.ui.searchSuggest.base.searchText;

const regionTable = (state: RootState) => state.entities.regions;
const areaTable = (state: RootState) => state.entities.areas;
const stationTable = (state: RootState) => state.entities.stations;
const givenText = (_: RootState, text: string) => text;

const matches = (name: string, text: string) => name.toLowerCase().includes(text.toLowerCase());
const joined = (names: (string | undefined)[]) => names.filter(Boolean).join(' / ');

const regionRow = ({ id, name, officialName, latitude, longitude }: RegionRecord): PlaceRow => ({
  type: 'region',
  id,
  regionId: id,
  title: officialName,
  detail: allAreasLabel(name),
  latitude,
  longitude,
});

const placeRow = (type: PlaceRow['type'], place: AreaRecord, detail = ''): PlaceRow => {
  const { id, regionId, name: title, latitude, longitude } = place;
  return { type, id, regionId, title, detail, latitude, longitude };
};

/** The places that match the text and have something to show. Every prefecture has spots. */
function selectPlaces(offer: 'hasSpots' | 'hasPlaylists') {
  // There are thousands: their rows are made once, not with every key.
  const selectCandidates = (type: PlaceRow['type'], selectAll: (state: RootState) => AreaRecord[]) =>
    createSelector([selectAll, regionTable], (places, regions) =>
      places
        .filter((place) => place[offer])
        .map((place) => ({
          name: place.name.toLowerCase(),
          row: placeRow(type, place, regions[place.regionId]?.name),
        })),
    );

  return createSelector(
    [selectRegions, selectCandidates('area', selectAreas), selectCandidates('station', selectStations), givenText],
    (regions, areas, stations, text) => {
      const wanted = text.toLowerCase();
      const matching = (places: typeof areas) =>
        places.filter(({ name }) => name.includes(wanted)).map(({ row }) => row);
      return {
        regions: regions
          .filter((region) => (offer === 'hasSpots' || region.hasPlaylists) && matches(region.officialName, text))
          .map(regionRow),
        areas: matching(areas),
        stations: matching(stations),
      };
    },
    forTypedText,
  );
}

const selectBusStops = createSelector(
  [(state: RootState) => state.qorvanBusStations.recordIds, (state: RootState) => state.entities.qorvanBusStations],
  (ids, stops) =>
    ids
      .flatMap((id) => stops[id] ?? [])
      .filter(({ hasSpots }) => hasSpots)
      .map((stop) => placeRow('qorvan', { ...stop, regionId: RegionTypes.hyogo }, '兵庫')),
);

const selectSpotRows = createSelector(
  [
    (state: RootState) => state.ui.searchSuggest.spots.recordIds,
    (state: RootState) => state.entities.spotSuggests,
    regionTable,
    stationTable,
  ],
  (ids, spots, regions, stations) =>
    ids
      .flatMap((id) => spots[id] ?? [])
      .map(({ id, name, closed, regionId, stationId = 0 }): SuggestRow => {
        const detail = joined([regions[regionId]?.name, stations[stationId]?.name]);
        return { type: 'spot', id, title: name, detail, closed };
      }),
);

const selectPlaylistRows = createSelector(
  [
    (state: RootState) => state.ui.searchSuggest.playlists.recordIds,
    (state: RootState) => state.entities.playlistSuggests,
    areaTable,
  ],
  (ids, playlists, areas) =>
    ids
      .flatMap((id) => playlists[id] ?? [])
      .map(({ id, title, stationsText, areaIds }): SuggestRow => {
        const detail = stationsText || joined(areaIds.map((areaId) => areas[areaId]?.name));
        return { type: 'playlist', id, title, detail };
      }),
);

/** The sections that have rows; none without a text. */
const sectionsOf = (text: string, sections: [MessageKey, SuggestRow[]][]): SuggestSection[] =>
  sections.filter(([, data]) => text && data.length > 0).map(([title, data]) => ({ title: Translator.t(title), data }));

export const selectSpotSuggests = createSelector(
  [selectPlaces('hasSpots'), selectBusStops, selectSpotRows, givenText],
  ({ regions, areas, stations }, busStops, spots, text) =>
    sectionsOf(text, [
      ['search.searchSpot.prefecture', regions],
      ['general.term.area', areas],
      ['search.searchSpot.station', [...stations, ...busStops.filter(({ title }) => matches(title, text))]],
      ['general.term.spot', spots],
    ]),
);

export const selectPlaylistSuggests = createSelector(
  [selectPlaces('hasPlaylists'), selectPlaylistRows, givenText],
  ({ regions, areas, stations }, playlists, text) =>
    sectionsOf(text, [
      ['search.searchSpot.prefecture', regions],
      ['general.term.area', areas],
      ['search.searchSpot.station', stations],
      ['general.term.matomeMap', playlists],
    ]),
);

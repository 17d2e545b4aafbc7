import { createSelector } from '@reduxjs/toolkit';
import type { MessageKey } from '@/i18n/Translator';
import { forTypedText } from '@/store/forTypedText';
import type { AreaRecord } from '@/store/masters/records';
import { selectAreas, selectStations } from '@/store/masters/selectors';
import type { RootState } from '@/store/rootReducer';
import type { Coordinates } from '@/utils/coordinates';

export interface PlanSearchSuggestItem extends Coordinates {
  /** The first two lead to the spots around; the others are places themselves. */
  type: 'search-area' | 'search-station' | 'station' | 'spot' | 'tabelog';
  id: number;
  name: string;
  /** The second line. */
  address: string;
  regionName: string;
  heroImage?: string;
}

export type SuggestSection = { title: MessageKey; data: PlanSearchSuggestItem[] };

export const selectSearchText = (state: RootState) => state.plan.searchPlaces.search.searchText;

/** There are thousands: their entries are made once, not with every key. */
const selectCandidates = (type: PlanSearchSuggestItem['type'], selectAll: (state: RootState) => AreaRecord[]) =>
  createSelector([selectAll, (state: RootState) => state.entities.regions], (places, regions) =>
    places.map(({ id, name, regionId, latitude, longitude }) => {
      const regionName = regions[regionId]?.name ?? '';
      const item = { type, id, name, address: regionName, regionName, latitude, longitude };
      return { lowerCase: name.toLowerCase(), item };
    }),
  );

const selectFound = createSelector(
  [
    (state: RootState) => state.plan.searchPlaces.search.recordIds,
    (state: RootState) => state.entities.searchPlacesForPlanResultItems,
  ],
  (keys, places) =>
    keys
      .flatMap((key) => places[key] ?? [])
      .map(({ placeType, placeId, ...place }): PlanSearchSuggestItem => {
        return { ...place, type: placeType === 'pilvo' ? 'spot' : 'tabelog', id: placeId };
      }),
);

/** The suggestions for a text, in the sections that have any. */
export const selectItems = createSelector(
  [
    selectCandidates('search-area', selectAreas),
    selectCandidates('search-station', selectStations),
    selectCandidates('station', selectStations),
    selectFound,
    (_: RootState, text: string) => text.toLowerCase(),
  ],
  (areas, aroundStations, stations, found, text) => {
    if (!text) return [];
    const matching = (all: typeof areas) =>
      all.filter(({ lowerCase }) => lowerCase.includes(text)).map(({ item }) => item);
    const sections: SuggestSection[] = [
      { title: 'plan.addSched.selectMySpot.searchByArea', data: matching(areas) },
      { title: 'plan.addSched.selectMySpot.searchByStation', data: matching(aroundStations) },
      { title: 'plan.addSched.selectMySpot.addStationToSched', data: matching(stations) },
      { title: 'plan.addSched.selectMySpot.addSpot', data: found },
    ];
    return sections.filter(({ data }) => data.length > 0);
  },
  forTypedText,
);

/*
 * Keeps the suggestions for a place search in three lists, one for each kind. searchSuggest fills
 * the area and station lists at once from tables in the store, then asks the backend for spots and
 * adds them when the reply comes. Both steps write to one state object, and beginRequest and
 * voidRequests share one key, so that a late reply isn't shown under a newer word.
 */
import { startTransition, useState } from 'react';
import { create } from '@/api/client';
import type { PlaceByName } from '@/api/operations/map';
import { itemsOf, positionOf, textOf, UnusableReply, withId } from '@/api/replies';
import { useAppSelector } from '@/store/hooks';
import type { AreaRecord } from '@/store/masters/records';
import { selectAreas, selectStations } from '@/store/masters/selectors';
import { beginRequest, succeeds, voidRequests } from '@/store/requests';
import type { Coordinates } from '@/utils/coordinates';

export type SuggestKind = 'area' | 'station' | 'spot';

export type PlaceSuggestItem = Coordinates & {
  kind: SuggestKind;
  id: number;
  title: string;
  description: string;
  /** A spot's key on the map. */
  markerKey?: string;
};

/**
 * Throws for a spot without a position, since a suggestion must give the map somewhere to go. The
 * description joins what is there: a region "A" and a station "B" give "A / B", a region alone
 * gives "A".
 */
function convertSpot(spot: PlaceByName): PlaceSuggestItem {
  const position = positionOf(spot);
  if (!position) throw new UnusableReply('The spot has no position');
  return {
    kind: 'spot',
    id: spot.id,
    title: textOf(spot.name),
    description: [spot.region_name, spot.station_name].filter(Boolean).join(' / '),
    markerKey: withId(spot, 'key').key,
    ...position,
  };
}

const SPOTS_BY_NAME = 'map/spotsByName';

const none: Record<SuggestKind, PlaceSuggestItem[]> = { area: [], station: [], spot: [] };

/** Areas and stations come from the tables on the device, spots from the backend. */
export function useSuggestions() {
  const areas = useAppSelector(selectAreas);
  const stations = useAppSelector(selectStations);
  const regions = useAppSelector(({ entities }) => entities.regions);
  const [suggestions, setSuggestions] = useState(none);

  // Matches by plain substring, so case counts, and an empty word would match every place that has
  // spots. A region missing from the table leaves the description empty.
  const matching = (kind: SuggestKind, places: AreaRecord[], word: string): PlaceSuggestItem[] =>
    places
      .filter(({ hasSpots, name }) => hasSpots && name.includes(word))
      .map(({ id, name, regionId, latitude, longitude }) => {
        return { kind, id, title: name, description: regions[regionId]?.name ?? '', latitude, longitude };
      });

  return {
    suggestions,
    searchSuggest(word: string) {
      const isCurrent = beginRequest(SPOTS_BY_NAME);
      const local = { area: matching('area', areas, word), station: matching('station', stations, word) };
      // Merges into the former lists, so the spots of the last search stay in view until the new
      // ones arrive.
      startTransition(() => setSuggestions((before) => ({ ...before, ...local })));
      void succeeds(async () => {
        const { data } = await create().Map.searchByName(word);
        const spot = itemsOf(data.items, convertSpot);
        if (isCurrent()) startTransition(() => setSuggestions((before) => ({ ...before, spot })));
      });
    },
    /** An answer that is under way belongs to the former word. */
    changeWord(word: string) {
      voidRequests(SPOTS_BY_NAME);
      // A word that isn't empty keeps the old lists until searchSuggest replaces them.
      if (!word) setSuggestions(none);
    },
  };
}

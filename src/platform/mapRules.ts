import { setting } from '@/platform/config';
import { isAndroid, isIOS } from '@/platform/device';
import type { Coordinates } from '@/utils/coordinates';

/** Android reports no region until its map has moved: a nudge by some degrees gives the first search a box. */
export interface FirstSearch {
  nudge: Coordinates;
  nudgeAfter: number;
  searchAfter: number;
}

/** Times are in ms. */
interface MapRules {
  /** Otherwise a button offers the search. */
  searchesAfterMove: boolean;
  /** The most markers that a search asks for. */
  maxlength?: number;
  /** Markers are put on the map in portions, each after a pause. */
  batches?: { size: number; pause: number };
  coversWhileLoading: boolean;
  groupsMarkers: boolean;
  /** When the tab draws its map though nobody has opened it yet. */
  drawsTabAfter: number;
  /** Where moves don't search: the searches that follow the app's own moves. */
  timedSearches?: {
    firstOnTab: FirstSearch;
    firstOnList: FirstSearch;
    afterGivenItem: number;
    afterPlaceSearch: number;
    afterListCard: number;
  };
}

const rows: Record<'ios' | 'android', MapRules> = {
  ios: { searchesAfterMove: true, coversWhileLoading: false, groupsMarkers: true, drawsTabAfter: 10_000 },
  android: {
    searchesAfterMove: false,
    maxlength: 100,
    batches: { size: 20, pause: 900 },
    coversWhileLoading: true,
    groupsMarkers: false,
    drawsTabAfter: 0,
    timedSearches: {
      firstOnTab: { nudge: { latitude: 0, longitude: 0.00001 }, nudgeAfter: 500, searchAfter: 800 },
      firstOnList: { nudge: { latitude: 0.0001, longitude: 0 }, nudgeAfter: 400, searchAfter: 600 },
      afterGivenItem: 3000,
      afterPlaceSearch: 1100,
      afterListCard: 1100,
    },
  },
};

/** Markers are costly on Android, so its maps show fewer and search when told to. The browser does as iOS does. */
export const mapRules = rows[isAndroid ? 'android' : 'ios'];

/** An iOS build without a key has no Google maps, and takes the system's own. */
export const usesAppleMaps = isIOS && !setting('IOS_MAPS_API_KEY');

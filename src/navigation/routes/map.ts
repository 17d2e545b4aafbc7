/*
 * Defines the map screens: the standard map with its condition screen, and the maps of a playlist,
 * of the user's own list and of a user page. The three list maps are separate exports of one
 * module, so opening one of them fetches the code of the others too.
 */
import type { Routes } from '@/navigation/routes/route';
import { forFade } from '@/navigation/transitions';
import type { Coordinates } from '@/utils/coordinates';

export type MapParams = {
  'app/map/main':
    | {
        /** The place to move to; with a `key`, its marker is selected. */
        item?: Coordinates & { id?: number; key?: string; type?: string; gm_place_id?: string | null };
        /**
         * `item` and the flags are independent and optional, and the whole object may be missing,
         * so the screen has to cope with undefined before it reads a field.
         */
        isShowAll?: boolean;
        isPremium?: boolean;
      }
    | undefined;
  'app/map/condition': undefined;
  /** "batch" loads all markers at once, "display-range" those of the visible part. */
  'playlist/map': { playlistId: number; searchType: 'batch' | 'display-range' };
  'mypilvo/map': { initialRegion?: Coordinates };
  'user-page/map': { initialRegion?: Coordinates };
};

export const mapRoutes: Routes<MapParams> = {
  'app/map/main': { load: async () => (await import('@/screens/map/StandardMap/StandardMap')).StandardMap },
  'app/map/condition': {
    // Fades in and hides the bottom tabs, unlike the map entry above, which keeps the stack's
    // defaults.
    load: async () => (await import('@/screens/map/StandardMapCondition/StandardMapCondition')).StandardMapCondition,
    options: forFade,
    hidesTabBar: true,
  },
  'playlist/map': { load: async () => (await import('@/screens/map/ListMap/listMaps')).PlaylistMap },
  'mypilvo/map': { load: async () => (await import('@/screens/map/ListMap/listMaps')).MyPilvoMap },
  'user-page/map': { load: async () => (await import('@/screens/map/ListMap/listMaps')).UserPageMap },
};

/*
 * Defines the trip plan screens: the plan and its map, its cover, members and sharing, and the
 * editor for schedule items with the screens that help to fill it in. Most of them receive ids and
 * not loaded data, so a screen has to look the plan or item up itself. The helper screens of the
 * editor have no result parameter or callback, so what is picked there must reach the form by a
 * way other than these parameters. Two kinds of spot search each have their own set of filter
 * pages, and both sets come from one module.
 */
import type { RegionGroup, Routes } from '@/navigation/routes/route';
import { forFade, noSwipeBack, sheet, verticalAnimation } from '@/navigation/transitions';
import type { DateItem } from '@/store/plan/records';
import type { ScheduleFormPlace } from '@/store/plan/scheduleForm/records';
import type { Coordinates } from '@/utils/coordinates';

/**
 * Shared by the plan screen and its map, so moving between the two can hand over the same values.
 * A missing flag is undefined and counts as false in a plain condition.
 */
type PlanEntrance = { planId: number; isZudorovoriz?: boolean; isVelora?: boolean };

export type PlanParams = {
  'plan/main': PlanEntrance & {
    /** The user has just joined the plan through a link. */
    joined?: boolean;
    /** What a link wants to do with the plan, if the user agrees. */
    asksTo?: 'join' | 'copy';
  };
  'plan/map': PlanEntrance & { initialRegion?: Coordinates };
  'plan/schedule': { planId: number; schedId: number };
  'plan/cover/new': undefined;
  'plan/cover/edit': { planId: number };
  'plan/cover/edit/select-image': { planId: number };
  'plan/change-start-date': { planId: number };
  'plan/members': { planId: number };
  'plan/qr-share': { planId: number };
  'plan/schedule/map': Coordinates & { name: string; routeUrl: string };
  'plan/schedule/edit':
    | {
        /**
         * `type` decides which fields exist. A 'new' item has no `schedId`, because there is no
         * item yet, while 'edit' requires one. Code has to check `type` before it reads `schedId`
         * or `goBackIfDelete`.
         */
        type: 'new';
        planId: number;
        /** The schedule item whose start the new one takes. */
        baseSchedId?: number;
        /**
         * A place to start the form with. It is independent of `baseSchedId`, so an opener may
         * give either, both or neither.
         */
        place?: ScheduleFormPlace;
        /** The day tab that was open. */
        dateItem?: DateItem;
        /** With "cover" the plan's own form is saved first. */
        from?: 'cover' | 'search-nealy-spot';
        /** How many screens below the editor go away when the item is saved. */
        resetStackNumsWhenSubmit?: number;
        /** The form is shown as the opener has filled it. */
        preventInit?: boolean;
      }
    | { type: 'edit'; planId: number; schedId: number; goBackIfDelete?: () => void };
  'plan/schedule/edit/currencies': undefined;
  'plan/schedule/edit/manual-spot': { from: 'search' };
  'plan/schedule/edit/manual-spot-map': { name: string; latLng: Coordinates };
  'plan/schedule/edit/station-map': { id: number; name: string; latLng: Coordinates };
  'plan/schedule/edit/search-spot': { planId: number };
  'plan/schedule/edit/search-spot/search': undefined;
  'plan/schedule/edit/search-spot/filter-main': undefined;
  'plan/schedule/edit/search-spot/filter-region-group': undefined;
  'plan/schedule/edit/search-spot/filter-area': { item: RegionGroup };
  'plan/schedule/edit/search-nealy-spot/search': Coordinates & { planId: number; schedId: number; spotId?: number };
  'plan/schedule/edit/search-nealy-spot/filter-main': undefined;
  'plan/schedule/edit/search-nealy-spot/filter-region-group': undefined;
  'plan/schedule/edit/search-nealy-spot/filter-area': { item: RegionGroup };
};

/**
 * Holds two filter objects, `searchSpotFilter` and `searchNealySpotFilter`, with the same three
 * pages. The routes below have to pick the one that belongs to their own search.
 */
const filters = () => import('@/screens/plan/spotResults/filters');

export const planRoutes: Routes<PlanParams> = {
  'plan/main': { load: async () => (await import('@/screens/plan/PlanMain/PlanMain')).PlanMain },
  'plan/map': {
    // Fades in and hides the tabs, as the condition screen of the standard map does.
    load: async () => (await import('@/screens/plan/PlanMap/PlanMap')).PlanMap,
    options: forFade,
    hidesTabBar: true,
  },
  'plan/schedule': {
    load: async () => (await import('@/screens/plan/PlanSchedule/PlanSchedule')).PlanSchedule,
    hidesTabBar: true,
  },
  'plan/cover/new': {
    // Has the vertical transition but not `noSwipeBack`, which the edit route below adds.
    load: async () => (await import('@/screens/plan/PlanCoverNew/PlanCoverNew')).PlanCoverNew,
    options: verticalAnimation,
    hidesTabBar: true,
  },
  'plan/cover/edit': {
    // `noSwipeBack` is spread last, so its values win wherever both objects set the same option.
    // Swapping the two could bring the swipe back.
    load: async () => (await import('@/screens/plan/PlanCoverEdit/PlanCoverEdit')).PlanCoverEdit,
    options: { ...verticalAnimation, ...noSwipeBack },
  },
  'plan/cover/edit/select-image': {
    // Opens with the `sheet` options, as the currency list of the schedule editor does.
    load: async () =>
      (await import('@/screens/plan/PlanCoverEditSelectImage/PlanCoverEditSelectImage')).PlanCoverEditSelectImage,
    options: sheet,
  },
  'plan/change-start-date': {
    load: async () => (await import('@/screens/plan/PlanChangeStartDate/PlanChangeStartDate')).PlanChangeStartDate,
  },
  'plan/members': { load: async () => (await import('@/screens/plan/PlanMembers/PlanMembers')).PlanMembers },
  'plan/qr-share': { load: async () => (await import('@/screens/plan/QRShare/QRShare')).QRShare },
  'plan/schedule/map': {
    // Gets its position, name and route address straight from the parameters and no id. Latitude
    // and longitude lie at the top level here, while the manual spot and station maps expect them
    // nested under `latLng`.
    load: async () => (await import('@/screens/plan/PlanScheduleMap/PlanScheduleMap')).PlanScheduleMap,
  },
  'plan/schedule/edit': {
    // Serves both the 'new' and the 'edit' form. There is no `getId`, so as `Route` describes, an
    // editor that is already open is returned to with the new parameters and is not stacked twice.
    load: async () => (await import('@/screens/plan/PlanScheduleEdit/PlanScheduleEdit')).PlanScheduleEdit,
    options: { ...verticalAnimation, ...noSwipeBack },
  },
  'plan/schedule/edit/currencies': {
    load: async () =>
      (await import('@/screens/plan/PlanScheduleCurrencies/PlanScheduleCurrencies')).PlanScheduleCurrencies,
    options: sheet,
  },
  'plan/schedule/edit/manual-spot': { load: async () => (await import('@/screens/plan/MakeSpot/MakeSpot')).MakeSpot },
  'plan/schedule/edit/manual-spot-map': {
    // The export is read after the awaited import, as in the shorter entries; only the line break
    // differs.
    load: async () =>
      (await import('@/screens/plan/PlanScheduleManualSpotEditMap/PlanScheduleManualSpotEditMap'))
        .PlanScheduleManualSpotEditMap,
  },
  'plan/schedule/edit/station-map': {
    load: async () => (await import('@/screens/plan/StationMap/StationMap')).StationMap,
  },
  'plan/schedule/edit/search-spot': {
    load: async () => (await import('@/screens/plan/SearchSpot/SearchSpot')).SearchSpot,
  },
  'plan/schedule/edit/search-spot/search': {
    load: async () => (await import('@/screens/plan/SearchSpotResult/SearchSpotResult')).SearchSpotResult,
  },
  'plan/schedule/edit/search-spot/filter-main': { load: async () => (await filters()).searchSpotFilter.Main },
  'plan/schedule/edit/search-spot/filter-region-group': {
    load: async () => (await filters()).searchSpotFilter.RegionGroup,
  },
  'plan/schedule/edit/search-spot/filter-area': { load: async () => (await filters()).searchSpotFilter.Area },
  'plan/schedule/edit/search-nealy-spot/search': {
    // Searches around a point, so its coordinates are required, along with the plan and the
    // schedule item. The other search result screen takes no parameters at all.
    load: async () => (await import('@/screens/plan/SearchNealySpot/SearchNealySpot')).SearchNealySpot,
  },
  'plan/schedule/edit/search-nealy-spot/filter-main': {
    // From here on the pages belong to the nearby search. Picking `searchSpotFilter` here could
    // well compile, as both objects offer the same page names.
    load: async () => (await filters()).searchNealySpotFilter.Main,
  },
  'plan/schedule/edit/search-nealy-spot/filter-region-group': {
    load: async () => (await filters()).searchNealySpotFilter.RegionGroup,
  },
  'plan/schedule/edit/search-nealy-spot/filter-area': {
    load: async () => (await filters()).searchNealySpotFilter.Area,
  },
};

/*
 * Defines the spot search: its top screen, the condition and genre screens, the result list and
 * the filter pages. The search condition isn't among the parameters, so the screens have to share
 * it by other means, and the result list is told through `reload` that it should search again.
 */
import type { RegionGroup, Routes } from '@/navigation/routes/route';
import { forFade } from '@/navigation/transitions';

export type SearchParams = {
  'app/search/main': undefined;
  'app/search/condition': undefined;
  /** Each new value of `reload` makes the list search again from its first page. */
  'app/search/result-list': { reload?: string } | undefined;
  'app/search/genre-search': undefined;
  'app/search/filter-main': undefined;
  'app/search/filter-region-group': undefined;
  'app/search/filter-area': { item: RegionGroup };
};

/**
 * One module for the three filter pages. They hide the bottom tabs, while the condition and result
 * screens don't.
 */
const filter = () => import('@/screens/search/spotFilter');

export const searchRoutes: Routes<SearchParams> = {
  'app/search/main': { load: async () => (await import('@/screens/search/SearchTop/SearchTop')).SearchTop },
  'app/search/condition': {
    // Fades in over the previous screen; the other search routes keep the stack's default push.
    load: async () => (await import('@/screens/search/SearchCondition/SearchCondition')).SearchCondition,
    options: forFade,
  },
  'app/search/result-list': {
    load: async () => (await import('@/screens/search/SearchResultList/SearchResultList')).SearchResultList,
  },
  'app/search/genre-search': {
    load: async () => (await import('@/screens/search/GenreSearch/GenreSearch')).GenreSearch,
  },
  'app/search/filter-main': { load: async () => (await filter()).SpotGenreAreaFilter, hidesTabBar: true },
  'app/search/filter-region-group': { load: async () => (await filter()).SearchFilterRegionGroup, hidesTabBar: true },
  'app/search/filter-area': { load: async () => (await filter()).SearchFilterArea, hidesTabBar: true },
};

import type { RegionGroup, Routes } from '@/navigation/routes/route';

/** The list of the user that is filtered: the spots they want to visit, or those they visited. */
type Filter = { type: 'pilvo' | 'visited'; userId: number };

export type UserPageParams = {
  'user-page': {
    userId: number;
    initialTab?: 'pilvo' | 'visited';
    /** The query of the link that led here; its conditions are applied to the lists. */
    searchParams?: string;
  };
  'user-page/filter-main': Filter;
  'user-page/filter-region-group': Filter;
  'user-page/filter-area': Filter & { item: RegionGroup };
};

const filter = (page: 'Main' | 'RegionGroup' | 'Area') => ({
  load: async () => (await import('@/screens/user-page/userPageFilter')).userPageFilter[page],
});

export const userPageRoutes: Routes<UserPageParams> = {
  'user-page': { load: async () => (await import('@/screens/user-page/UserPage/UserPage')).UserPage },
  'user-page/filter-main': filter('Main'),
  'user-page/filter-region-group': filter('RegionGroup'),
  'user-page/filter-area': filter('Area'),
};

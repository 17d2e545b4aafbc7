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

export const userPageRoutes: Routes<UserPageParams> = {
  'user-page': {},
  'user-page/filter-main': {},
  'user-page/filter-region-group': {},
  'user-page/filter-area': {},
};

/*
 * Registers the home screen, which takes no parameters and is imported when first opened.
 */
import type { Routes } from '@/navigation/routes/route';

export type DiscoverParams = {
  'app/home/main': undefined;
};

export const discoverRoutes: Routes<DiscoverParams> = {
  'app/home/main': { load: async () => (await import('@/screens/discover/DiscoverMain/DiscoverMain')).DiscoverMain },
};

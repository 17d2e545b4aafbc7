import { createAction } from '@reduxjs/toolkit';
import type { Coordinates } from '@/utils/coordinates';

export const actions = {
  /** Nearest spots first, and no other condition. */
  prepareCurrentLocationSearch: createAction<Coordinates>('ui/search/prepareCurrentLocationSearch'),
  preparePopularSearch: createAction('ui/search/preparePopularSearch'),
};

import { createAction } from '@reduxjs/toolkit';

export const actions = {
  /** Nearest spots first, and no other condition. */
  prepareCurrentLocationSearch: createAction<{ latitude: number; longitude: number }>(
    'ui/search/prepareCurrentLocationSearch',
  ),
  preparePopularSearch: createAction('ui/search/preparePopularSearch'),
};

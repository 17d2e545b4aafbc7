import { createReducer } from '@reduxjs/toolkit';
import { initialFilterCondition } from '@/store/filter/filterCondition';
import { confirmed, noResults, spotResults, type SpotResults } from '@/store/plan/spotResults/slice';
import { resetAction } from '@/store/requests';
import type { Coordinates } from '@/utils/coordinates';

export const results = spotResults('Plan/searchNealySpot', {
  setArea: 'Plan/searchNealySpot/addArea',
  setGenres: 'Plan/searchNearlySpot/setGenres',
  deleteGenres: 'Plan/searchNearlySpot/deleteGenres',
  setGoogleMapRating: 'Plan/searchNearlySpot/setGoogleMapRating',
  setIsPremium: 'Plan/searchNearlySpot/setIsPremium',
});

export const actions = {
  ...results.actions,
  /** Before a search around another place: drops the results of the last one, and its conditions but the rating. */
  prepareNealySpotSearch: resetAction('Plan/searchNealySpot/prepare', results.name),
};

/** The spots around the place of a schedule item, which the coordinates are. */
const initialState = (): SpotResults & Coordinates => ({
  ...initialFilterCondition(),
  ...noResults(),
  latitude: 0,
  longitude: 0,
});

export const reducer = results.extend(
  createReducer(initialState, (builder) =>
    results
      .addCases(builder)
      .addCase(actions.confirm, (state) => ({ ...state, ...confirmed }))
      .addCase(actions.prepareNealySpotSearch, (state) => {
        const { googleMapRating, tempGoogleMapRating, tempDefaultRegionId, latitude, longitude } = state;
        return { ...initialState(), googleMapRating, tempGoogleMapRating, tempDefaultRegionId, latitude, longitude };
      }),
  ),
);

import { createAction } from '@reduxjs/toolkit';

export const actions = {
  /** Before a search around another place: drops the conditions and results of the last one. */
  prepareNealySpotSearch: createAction('Plan/searchNealySpot/prepare'),
};

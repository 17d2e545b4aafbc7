import { filterScreens } from '@/screens/search/shared/filterKit/filterKit';
import { actions as nearbyActions } from '@/store/plan/searchNealySpot/slice';
import { search as searchNearby } from '@/store/plan/searchNealySpot/thunks';
import { actions } from '@/store/plan/searchSpot/slice';
import { search } from '@/store/plan/searchSpot/thunks';

export const searchSpotFilter = filterScreens({
  routes: 'plan/schedule/edit/search-spot',
  list: { select: ({ plan }) => plan.searchSpot, actions, save: () => search(1) },
});

export const searchNealySpotFilter = filterScreens({
  routes: 'plan/schedule/edit/search-nealy-spot',
  list: {
    select: ({ plan }) => plan.searchNealySpot,
    actions: nearbyActions,
    save: () => (dispatch, getState) => {
      const { latitude, longitude } = getState().plan.searchNealySpot;
      return dispatch(searchNearby(1, latitude, longitude));
    },
  },
});

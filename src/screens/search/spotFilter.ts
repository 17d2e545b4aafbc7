import { filterScreens, type FilterFlow } from '@/screens/search/shared/filterKit/filterKit';
import { selectSpotSearch } from '@/store/ui/search/selectors';
import { actions } from '@/store/ui/search/slice';
import { fetchItems, putSaveEventLog, saveHistory } from '@/store/ui/search/thunks';

export const spotFilterFlow: FilterFlow<'app/search'> = {
  routes: 'app/search',
  logsPresses: true,
  list: {
    select: selectSpotSearch,
    actions,
    save: () => (dispatch) => {
      dispatch(putSaveEventLog('app/search/filter-main'));
      dispatch(saveHistory());
      return dispatch(fetchItems(1));
    },
  },
};

export const {
  Main: SpotGenreAreaFilter,
  RegionGroup: SearchFilterRegionGroup,
  Area: SearchFilterArea,
} = filterScreens(spotFilterFlow);

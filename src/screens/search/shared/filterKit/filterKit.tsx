import { FilterAreaPage } from '@/screens/search/shared/filterKit/FilterAreaPage';
import { FilterMain } from '@/screens/search/shared/filterKit/FilterMain';
import { FilterRegionGroupPage } from '@/screens/search/shared/filterKit/FilterRegionGroupPage';
import type { FilterFlow, FlowPrefix } from '@/screens/search/shared/filterKit/flow';

export type { FilteredList, FilterFlow, SaveResult } from '@/screens/search/shared/filterKit/flow';

/** The three route components of a list's filter. Its state comes from `filterCondition`. */
export const filterScreens = <Prefix extends FlowPrefix>(flow: FilterFlow<Prefix>) => ({
  Main: () => <FilterMain flow={flow} />,
  RegionGroup: () => <FilterRegionGroupPage flow={flow} />,
  Area: () => <FilterAreaPage flow={flow} />,
});

import { FilterArea } from '@/screens/search/shared/filterKit/FilterArea';
import { FilterMain } from '@/screens/search/shared/filterKit/FilterMain';
import { FilterRegionGroup } from '@/screens/search/shared/filterKit/FilterRegionGroup';
import type { FilterFlow, FlowPrefix } from '@/screens/search/shared/filterKit/flow';

export type { FilteredList, FilterFlow, SaveResult } from '@/screens/search/shared/filterKit/flow';

/** The three route components of a list's filter. Its state comes from `filterCondition`. */
export const filterScreens = <Prefix extends FlowPrefix>(flow: FilterFlow<Prefix>) => ({
  Main: () => <FilterMain flow={flow} />,
  RegionGroup: () => <FilterRegionGroup flow={flow} />,
  Area: () => <FilterArea flow={flow} />,
});

import type { AreaItem, RegionItem } from '@/screens/search/shared/AreaSelector';
import { allAreasLabel } from '@/store/filter/labels';
import { useAppSelector } from '@/store/hooks';
import { selectAreas, selectSelectedRegion } from '@/store/masters/selectors';

/** What `AreaSelector` shows of a prefecture: no chip for one that the master data lacks. */
export function useAreaItems(
  regionId: number | null | undefined,
  isAllArea: boolean,
  selectedAreaIds: number[],
): { regionItem?: RegionItem; areaItems: AreaItem[] } {
  const region = useAppSelector((state) => selectSelectedRegion(state, regionId));
  const areas = useAppSelector(selectAreas);
  return {
    regionItem: region && { regionId: region.id, name: allAreasLabel(region.name), selected: isAllArea },
    areaItems: areas
      .filter((area) => area.regionId === regionId)
      .map(({ id, regionId, name }) => ({ regionId, areaId: id, name, selected: selectedAreaIds.includes(id) })),
  };
}

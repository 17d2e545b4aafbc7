import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { Page } from '@/components/page/Page';
import { AreaGroupListItem } from '@/screens/search/shared/filterKit/AreaGroupListItem';
import { getRegionIdsByGroup } from '@/screens/search/shared/filterKit/regionGroups';
import { useFlow, type AnyFlow } from '@/screens/search/shared/filterKit/useFlow';

/** Long enough to see the chip change. */
const RETURN_AFTER = 500;

/** The prefectures of one group with their areas. A choice leads back to the filter. */
export const FilterAreaPage = ({ flow }: { flow: AnyFlow }) => {
  const { group, ...row } = useInjection(flow);
  return (
    <Page scroll header={<BasicHeader title={group?.name} />} style={{ paddingBottom: 80 }}>
      {getRegionIdsByGroup(group).map((regionId, index, all) => (
        <AreaGroupListItem
          key={regionId}
          regionId={regionId}
          borderType={index === all.length - 1 ? 'bottom' : 'middle'}
          {...row}
        />
      ))}
    </Page>
  );
};

const useInjection = (flow: AnyFlow) => {
  const { group, condition, log, open, setRegion, setArea } = useFlow(flow);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isFocused = useIsFocused();
  // A user who has left meanwhile stays where they are.
  useEffect(() => () => clearTimeout(timer.current), [isFocused]);

  const returnSoon = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => open('filter-main'), RETURN_AFTER);
  };

  return {
    group,
    selectedAreaIds: condition.tempAreaIds,
    selectedRegionId: condition.tempRegionId,
    onPressRegion(regionId: number) {
      log?.('area_all_select', { region_id: regionId });
      setRegion(regionId);
      returnSoon();
    },
    onPressArea(regionId: number, areaId: number, name: string) {
      log?.('area_select', { region_id: regionId, area_id: areaId });
      setArea(regionId, areaId, name);
      returnSoon();
    },
  };
};

import { useRoute } from '@react-navigation/native';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useClickLog } from '@/components/navigation/useClickLog';
import type { RegionGroup } from '@/navigation/routes/route';
import type { FilterFlow, FlowPrefix } from '@/screens/search/shared/filterKit/flow';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

export type AnyFlow = FilterFlow<FlowPrefix, never>;

type Step = 'filter-main' | 'filter-region-group' | 'filter-area';

/** What each screen of a flow works with. */
export function useFlow(flow: AnyFlow) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const logClick = useClickLog();
  const { item: group, ...params } = (useRoute().params ?? {}) as { type?: string; item?: RegionGroup };
  const list = 'actions' in flow.list ? flow.list : flow.list[params.type === 'pilvo' ? 'pilvo' : 'visited'];
  const condition = useAppSelector(list.select);

  return {
    list,
    condition,
    group,
    /** `never` fits every flow's functions; their parameter types are checked where the flow is defined. */
    params: params as never,
    log: flow.logsPresses ? logClick : undefined,
    /** Each screen hands on the parameters that it was given. */
    open: (step: Step, item?: RegionGroup) =>
      navigation.navigate(
        ...([`${flow.routes}/${step}`, item ? { ...params, item } : params] as never as ['app/search']),
      ),
    setRegion: (regionId: number) => dispatch(list.actions.setRegion({ regionId })),
    setArea: (defaultRegionId: number, areaId: number, areaLabel: string) =>
      dispatch(list.actions.setArea({ areaId, areaLabel, defaultRegionId })),
  };
}

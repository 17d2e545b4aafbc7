import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { ArrowRightIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { AreaSelector } from '@/screens/search/shared/AreaSelector';
import { useFlow, type AnyFlow } from '@/screens/search/shared/filterKit/useFlow';
import { FilterPanel } from '@/screens/search/shared/FilterPanel';
import { useAreaItems } from '@/screens/search/shared/useAreaItems';
import { useAppSelector } from '@/store/hooks';
import { selectSelectedRegion } from '@/store/masters/selectors';
import { Color } from '@/theme/colors';

/** The areas of the prefecture last chosen, else of the user's own, and the way to all others. */
export const AreaSelectPanel = ({ flow }: { flow: AnyFlow }) => {
  const { onPressOtherRegion, ...selector } = useInjection(flow);
  return (
    <FilterPanel
      title={Translator.t('searchFilter.areaTitle')}
      aside={
        <Touchable hitSlop={12} style={styles.link} onPress={onPressOtherRegion}>
          <Text type="Sys/Caption" color="GREY_700">
            {Translator.t('searchFilter.selectRegion')}
          </Text>
          <ArrowRightIcon style={styles.arrow} />
        </Touchable>
      }
    >
      <AreaSelector {...selector} />
    </FilterPanel>
  );
};

const useInjection = (flow: AnyFlow) => {
  const { condition, log, open, setRegion, setArea } = useFlow(flow);
  const ownRegionId = useAppSelector(({ user }) => user.user.current_region_id);
  // A link can name a prefecture that doesn't exist.
  const chosen = useAppSelector((state) => selectSelectedRegion(state, condition.tempDefaultRegionId));
  const shownId = chosen?.id ?? ownRegionId;
  const items = useAreaItems(shownId, shownId === condition.tempRegionId, condition.tempAreaIds);
  return {
    ...items,
    onPressRegion(regionId: number) {
      log?.('area_all', { region_id: regionId });
      setRegion(regionId);
    },
    onPressArea(regionId: number, areaId: number, name: string) {
      log?.('area_select', { area_id: areaId, action: condition.tempAreaIds.includes(areaId) ? 'off' : 'on' });
      setArea(regionId, areaId, name);
    },
    onPressOtherRegion() {
      log?.('navigate_select_region');
      open('filter-region-group');
    },
  };
};

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 2, marginLeft: 'auto' },
  arrow: { width: 14, color: Color.GREY_700 },
});

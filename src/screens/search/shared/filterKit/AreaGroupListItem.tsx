import { useState } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { ArrowDownIcon, ArrowUpIcon } from '@/components/icons';
import { useClickLog } from '@/components/navigation/useClickLog';
import { Text } from '@/components/Text';
import { AreaSelector, type AreaSelectorProps } from '@/screens/search/shared/AreaSelector';
import { useAreaItems } from '@/screens/search/shared/useAreaItems';
import { useAppSelector } from '@/store/hooks';
import { selectSelectedRegion } from '@/store/masters/selectors';
import { createStyle, useTheme } from '@/theme/theme';

type Props = Pick<AreaSelectorProps, 'onPressArea' | 'onPressRegion'> & {
  regionId: number;
  selectedAreaIds: number[];
  selectedRegionId?: number;
  borderType: 'middle' | 'bottom';
};

/** A prefecture that opens to its chips. */
export const AreaGroupListItem = ({ regionId, selectedAreaIds, selectedRegionId, borderType, ...presses }: Props) => {
  const styles = useStyles();
  const logClick = useClickLog();
  const region = useAppSelector((state) => selectSelectedRegion(state, regionId));
  const items = useAreaItems(regionId, regionId === selectedRegionId, selectedAreaIds);
  const [open, setOpen] = useState(false);
  if (!region) return null;

  const Arrow = open ? ArrowUpIcon : ArrowDownIcon;
  const toggle = () => {
    logClick('toggle_section', { region_id: regionId, action: open ? 'close' : 'open' });
    setOpen(!open);
  };
  return (
    <View>
      <Touchable aria-expanded={open} style={styles.heading} onPress={toggle}>
        <Text type="Sys/Headline3" color="GREY_900" style={styles.name}>
          {region.name}
        </Text>
        {[items.regionItem, ...items.areaItems].some((item) => item?.selected) && (
          <Text type="Sys/Caption-Emphasis" color="CORAL_400">
            選択中
          </Text>
        )}
        <Arrow style={styles.arrow} />
      </Touchable>
      {open && <AreaSelector {...items} {...presses} style={styles.chips} />}
      <View style={[styles.divider, borderType === 'middle' && styles.indented]} />
    </View>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    heading: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 52, paddingHorizontal: 16 },
    name: { flex: 1 },
    arrow: { width: 16, color: color.GREY_600 },
    chips: { paddingHorizontal: 16, paddingBottom: 16 },
    divider: { height: 1, backgroundColor: color.GREY_200 },
    indented: { marginLeft: 16 },
  });
};

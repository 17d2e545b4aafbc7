import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Chip, ChipRow } from '@/screens/search/shared/Chip';

export type RegionItem = { regionId: number; name: string; selected: boolean };
export type AreaItem = RegionItem & { areaId: number };

export type AreaSelectorProps = {
  /** The chip for the whole prefecture. */
  regionItem?: RegionItem;
  areaItems: AreaItem[];
  onPressRegion: (regionId: number, name: string) => void;
  onPressArea: (regionId: number, areaId: number, name: string) => void;
  style?: StyleProp<ViewStyle>;
};

/** The chips of one prefecture and its areas. `useAreaItems` gives the items. */
export const AreaSelector = ({ regionItem, areaItems, onPressRegion, onPressArea, style }: AreaSelectorProps) => (
  <View style={[{ gap: 12 }, style]}>
    {regionItem && (
      <ChipRow>
        <Chip
          label={regionItem.name}
          checked={regionItem.selected}
          onPress={() => onPressRegion(regionItem.regionId, regionItem.name)}
        />
      </ChipRow>
    )}
    <ChipRow wrap>
      {areaItems.map(({ regionId, areaId, name, selected }) => (
        <Chip key={areaId} label={name} checked={selected} onPress={() => onPressArea(regionId, areaId, name)} />
      ))}
    </ChipRow>
  </View>
);

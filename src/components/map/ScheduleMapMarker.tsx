import { ArrowCircleRightIcon } from '@/components/icons';
import { BaseMarker } from '@/components/map/BaseMarker';
import { MarkerBubble } from '@/components/map/MarkerBubble';
import { ScheduleIcon } from '@/components/ScheduleIcon';
import { Text } from '@/components/Text';
import type { ScheduleIconType } from '@/store/enums';
import { createStyle, useTheme } from '@/theme/theme';
import type { Coordinates } from '@/utils/coordinates';

type ScheduleMarkerItem = Coordinates & {
  id: number;
  title: string;
  iconType?: ScheduleIconType;
};

type Props = {
  item: ScheduleMarkerItem;
  selected?: boolean;
  onPress?: (item: ScheduleMarkerItem) => void;
  /** The arrow of a selected marker, where pressing it again opens something. */
  rightArrowEnabled?: boolean;
};

export const ScheduleMapMarker = ({ item, selected = false, onPress, rightArrowEnabled }: Props) => {
  const { color } = useTheme();
  const styles = useStyles(selected);
  const border = selected ? color.CORAL_700 : color.GREY_600;
  return (
    <BaseMarker
      coordinate={item}
      identifier={String(item.id)}
      zIndex={selected ? 1 : 0}
      onPress={() => onPress?.(item)}
    >
      <MarkerBubble
        radius={5}
        fill={selected ? 'rgba(246, 136, 110, 0.9)' : 'rgba(255, 255, 255, 0.9)'}
        border={border}
        pointer={{ fill: selected ? color.CORAL_400 : color.GREY_50, border }}
      >
        {item.iconType && item.iconType !== 'unselected' && <ScheduleIcon type={item.iconType} style={styles.icon} />}
        <Text numberOfLines={1} style={styles.title}>
          {item.title}
        </Text>
        {selected && rightArrowEnabled && <ArrowCircleRightIcon style={styles.arrow} />}
      </MarkerBubble>
    </BaseMarker>
  );
};

const useStyles = (selected: boolean) => {
  const { color } = useTheme();
  return createStyle({
    icon: { width: 12, height: 12, marginRight: 4, ...(selected && { color: color.GREY_50 }) },
    title: {
      maxWidth: 120,
      color: selected ? color.GREY_50 : color.GREY_800,
      fontWeight: selected ? '700' : '400',
    },
    arrow: { width: 16, height: 16, marginLeft: 4, color: color.GREY_50 },
  });
};

import { View, type StyleProp, type ViewStyle } from 'react-native';
import { positionOf } from '@/api/replies';
import { PinIcon, ScheduleWalkingIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { useAppSelector } from '@/store/hooks';
import type { ColorName } from '@/theme/colors';
import { createStyle, useTheme } from '@/theme/theme';
import { calcDistance, calcTransitTime } from '@/utils/distance';

const WALKABLE = 1200;

type Place = {
  latitude: number;
  longitude: number;
  stationId?: number | null;
  areaId?: number | null;
};

type Props = Place & {
  color: ColorName;
  /** Tells how far a station is that nobody walks to, in place of its bare name. */
  withDistance?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** One line on how to get there: minutes from the station, else the station or the area. */
export const Access = ({ color, withDistance = false, style, ...place }: Props) => {
  const { iconType, accessText } = useInjection(place, withDistance);
  const styles = useStyles(color);
  if (!accessText) return null;
  const Icon = iconType === 'walking' ? ScheduleWalkingIcon : PinIcon;
  return (
    <View style={[styles.container, style]}>
      <Icon style={styles.icon} />
      <Text type="Sys/Caption" color={color} numberOfLines={1} style={styles.text}>
        {accessText}
      </Text>
    </View>
  );
};

const useInjection = ({ stationId, areaId, ...place }: Place, withDistance: boolean) => {
  const station = useAppSelector(({ entities }) => (stationId ? entities.stations[stationId] : undefined));
  const area = useAppSelector(({ entities }) => (areaId ? entities.areas[areaId] : undefined));
  if (!station) return { iconType: 'pin', accessText: area?.name ?? '' } as const;
  const [from, to] = [positionOf(place), positionOf(station)];
  if (!from || !to) return { iconType: 'pin', accessText: station.name } as const;
  const metres = calcDistance(from.latitude, from.longitude, to.latitude, to.longitude);
  const station_name = station.name;
  if (metres <= WALKABLE) {
    const min = calcTransitTime(metres);
    return {
      iconType: 'walking',
      accessText: Translator.t('general.distance.minFromStation', { station_name, min }),
    } as const;
  }
  const distance = Math.floor(metres / 1000);
  return {
    iconType: 'pin',
    accessText: withDistance
      ? Translator.t('general.distance.kmFromStation', { station_name, distance })
      : station_name,
  } as const;
};

const useStyles = (color: ColorName) => {
  const theme = useTheme();
  return createStyle({
    container: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    icon: { width: 16, height: 16, color: theme.color[color] },
    text: { flexShrink: 1 },
  });
};

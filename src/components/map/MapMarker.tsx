import { memo, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { SpotType } from '@/api/enums';
import { ArrowCircleRightIcon, LikeLightIcon, NopeFillIcon, VisitedIcon } from '@/components/icons';
import { BaseMarker } from '@/components/map/BaseMarker';
import { MarkerBubble } from '@/components/map/MarkerBubble';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { isIOS } from '@/platform/device';
import { SummaryStatusType } from '@/store/enums';
import { Color } from '@/theme/colors';
import { SpaceSize } from '@/theme/sizes';
import type { Coordinates } from '@/utils/coordinates';

export type MapMarkerItem = {
  id: number;
  /** Unlike the id it tells a spot from an Instagram spot. */
  key: string;
  type: SpotType;
  name: string;
  summary_status: SummaryStatusType;
  closed: boolean;
};

type Props = {
  item: MapMarkerItem;
  coordinate: Coordinates;
  selected?: boolean;
  disableRightIcon?: boolean;
  onClick?: (item: MapMarkerItem) => void;
};

/** A press always gets the newest handler and item, though the marker is drawn anew only where it looks different. */
export const MapMarker = (props: Props) => {
  const newest = useRef(props);
  useEffect(() => {
    newest.current = props;
  });
  return <DrawnMarker {...props} onClick={props.onClick && (() => newest.current.onClick?.(newest.current.item))} />;
};

export const EasyMapMarker = MapMarker;

const looksTheSame = (before: Props, after: Props) =>
  before.selected === after.selected &&
  before.item.summary_status === after.item.summary_status &&
  before.coordinate.latitude === after.coordinate.latitude &&
  before.coordinate.longitude === after.coordinate.longitude;

const DrawnMarker = memo(function DrawnMarker({ item, coordinate, selected, disableRightIcon, onClick }: Props) {
  const look = lookOf(item, selected);
  const StatusIcon = item.closed ? undefined : statusIcons[item.summary_status];
  return (
    <BaseMarker
      coordinate={coordinate}
      identifier={item.key}
      zIndex={stackingOrder(item, selected)}
      onPress={onClick && (() => onClick(item))}
    >
      <MarkerBubble radius={8} fill={look.fill} border={look.border} pointer={pointerOf(item, selected)}>
        {StatusIcon && <StatusIcon style={[styles.status, { color: look.icon }]} />}
        <Text
          type={selected ? 'Sys/Caption-Emphasis' : 'Sys/Caption'}
          numberOfLines={1}
          style={[styles.name, { color: look.font }]}
        >
          {item.closed && Translator.t('general.term.closedBadge')}
          {item.name}
        </Text>
        {selected && !disableRightIcon && <ArrowCircleRightIcon style={styles.arrow} />}
      </MarkerBubble>
    </BaseMarker>
  );
}, looksTheSame);

const statusIcons = {
  [SummaryStatusType.default]: undefined,
  [SummaryStatusType.skipped]: NopeFillIcon,
  [SummaryStatusType.like]: LikeLightIcon,
  [SummaryStatusType.visited]: VisitedIcon,
};

const bands: Record<SummaryStatusType, number> = { 0: 0, 1: 10000, 2: 20000, 3: 30000 };

const stackingOrder = ({ id, summary_status }: MapMarkerItem, selected = false) => {
  const band = selected ? 40000 : bands[summary_status];
  return band === undefined ? undefined : band + id;
};

/** `strong` writes on white and frames a filled label; `soft` frames a white one; `solid` fills the pointer. */
const tones = {
  liked: { strong: Color.CORAL_700, soft: Color.CORAL_400, solid: Color.CORAL_400, fill: 'rgba(255, 126, 94, 0.9)' },
  visited: {
    strong: Color.NAPLES_YELLOW_700,
    soft: Color.NAPLES_YELLOW_500,
    solid: Color.NAPLES_YELLOW_500,
    fill: 'rgba(245, 164, 0, 0.9)',
  },
  skipped: {
    strong: Color.ORIENTAL_BLUE_700,
    soft: Color.ORIENTAL_BLUE_400,
    solid: Color.ORIENTAL_BLUE_400,
    fill: 'rgba(47, 191, 235, 0.9)',
  },
  closed: { strong: Color.GREY_900, soft: Color.GREY_700, solid: Color.GREY_800, fill: 'rgba(75, 74, 74, 0.9)' },
};

const toneOf = ({ closed, summary_status }: MapMarkerItem) => {
  if (closed) return tones.closed;
  if (summary_status === SummaryStatusType.visited) return tones.visited;
  return summary_status === SummaryStatusType.skipped ? tones.skipped : tones.liked;
};

const lookOf = (item: MapMarkerItem, selected = false) => {
  const instagram = item.type === SpotType.Instagram;
  const tone = toneOf(item);
  // An Instagram spot is the user's own find: only its icon and pointer tell that it was skipped.
  const { strong, soft, fill } = instagram && tone === tones.skipped ? tones.liked : tone;
  if (selected) return { font: Color.GREY_50, fill, border: strong, icon: Color.GREY_50 };
  return instagram && item.closed
    ? { font: strong, fill: 'rgba(255, 255, 255, 0.8)', border: strong, icon: soft }
    : { font: strong, fill: 'rgba(255, 255, 255, 0.9)', border: soft, icon: soft };
};

const pointerOf = (item: MapMarkerItem, selected = false) => {
  const { strong, soft, solid } = toneOf(item);
  return selected ? { fill: solid, border: strong } : { fill: Color.WHITE, border: soft };
};

const styles = StyleSheet.create({
  status: { width: 12, height: 12, marginRight: SpaceSize.extraSmall },
  name: { maxWidth: isIOS ? 90 : 83 },
  arrow: { width: 16, height: 16, marginLeft: SpaceSize.extraSmall, color: Color.GREY_50 },
});

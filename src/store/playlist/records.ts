import { PlaylistItemTypeEnum, SpotType } from '@/api/enums';
import type { PlaylistItem } from '@/api/operations/playlist';
import type { MapItemReply } from '@/api/operations/shared';
import { numberOf, positionOf, textOf, UnusableReply, withId } from '@/api/replies';
import { SummaryStatusType } from '@/store/enums';
import { placeKey } from '@/store/ui/map/records';

export type PlaylistEntry = ReturnType<typeof convertPlaylistItem>;

export function convertPlaylistItem({ type, data }: PlaylistItem) {
  const { id } = withId(data);
  const isIgspot = type === PlaylistItemTypeEnum.Igspot;
  return {
    key: placeKey(id, isIgspot),
    id,
    isIgspot,
    name: textOf(data.name),
    thumbnail: textOf(data.thumbnail),
    position: positionOf(data),
    stationName: textOf(data.station_name),
    areaName: textOf(data.area_name),
    regionId: data.region_id || undefined,
    regionName: textOf(data.prefecture_name),
    gmRating: numberOf(data.gm_rating),
    closed: Boolean(data.closed),
  };
}

export type EasyMapItem = ReturnType<typeof convertEasyMapItem>;

export function convertEasyMapItem(item: MapItemReply) {
  const { id } = withId(item);
  const coordinate = positionOf(item);
  if (!coordinate) throw new UnusableReply('The marker has no position');
  const isIgspot = item.type === SpotType.Instagram;
  return {
    key: placeKey(id, isIgspot),
    id,
    type: isIgspot ? SpotType.Instagram : SpotType.Standard,
    name: textOf(item.name),
    coordinate,
    summary_status: (item.summary_status ?? SummaryStatusType.default) as SummaryStatusType,
    closed: Boolean(item.closed),
  };
}

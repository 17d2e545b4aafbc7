import type { IgSpotRecord } from '@/api/operations/igSpot';
import type { SpotForChat as SpotForChatReply } from '@/api/operations/spot';
import { textOf, withId } from '@/api/replies';

/** The card of a spot or an Instagram spot in a chat; the message carries only its id. */
export type SpotForChat = ReturnType<typeof convertSpotForChat>;

export const convertSpotForChat = (spot: SpotForChatReply) => ({
  id: withId(spot).id,
  name: textOf(spot.name),
  regionName: textOf(spot.region_name),
  stationName: textOf(spot.station_name),
  thumbnail: textOf(spot.thumbnail),
});

export const convertIgspotForChat = (igspot: IgSpotRecord): SpotForChat => ({
  id: withId(igspot).id,
  name: textOf(igspot.name),
  regionName: textOf(igspot.prefecture?.name),
  stationName: textOf(igspot.station_name),
  thumbnail: textOf(igspot.ig_thumbnail_url),
});

import type { QorvanBusRouteGroupReply, QorvanBusStationReply } from '@/api/operations/constant';
import { listOf, textOf } from '@/api/replies';

/** A bus stop of the partner operator. */
export type QorvanBusStationRecord = ReturnType<typeof convertStation>;
export type QorvanBusRouteGroup = ReturnType<typeof convertRouteGroup>;

/** A service alert of the operator. */
export interface BusAlertDescription {
  header: string;
  lines: string[];
}

export const convertStation = (station: QorvanBusStationReply) => ({
  id: Number(station.id),
  name: textOf(station.name),
  latitude: Number(station.latitude),
  longitude: Number(station.longitude),
  /** The stop's timetable page. */
  url: station.url,
  hasSpots: station.has_spots,
  hasPlaylists: station.has_playlists,
});

export const convertRouteGroup = (group: QorvanBusRouteGroupReply) => ({
  routeName: group.route_name,
  displayName: group.display_name,
  stationIds: listOf(group.station_ids),
});

interface Translations {
  translation: { text: string }[];
}

export interface AlertFeed {
  description_text: { header_text: Translations; description_text: Translations }[];
}

const firstText = ({ translation: [first] }: Translations) => {
  if (!first) throw new Error('An alert without a text');
  return first.text;
};

export const convertAlerts = (feed: AlertFeed): BusAlertDescription[] =>
  feed.description_text.map((alert) => ({
    header: firstText(alert.header_text),
    // The dot is a bullet at the start of a line only; elsewhere it separates names.
    lines: firstText(alert.description_text)
      .split('\n')
      .map((line) => line.replace(/^・/, '')),
  }));

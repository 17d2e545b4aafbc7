import { shallowEqual } from 'react-redux';
import type { MapMarkerItem } from '@/components/map/MapMarker';
import { useAppSelector } from '@/store/hooks';
import { selectOwnStatuses } from '@/store/ui/map/selectors';

/** The markers with what the user has made of their places since they were loaded. */
export function useOwnMarks<Item extends MapMarkerItem>(items: Item[]): Item[] {
  // Compared one by one: a swipe on the deck seldom concerns the map that waits in its tab.
  const statuses = useAppSelector((state) => selectOwnStatuses(state, items), shallowEqual);
  return items.map((item, index) => ({ ...item, summary_status: statuses[index] ?? item.summary_status }));
}

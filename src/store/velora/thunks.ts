import { create } from '@/api/client';
import type { MapItemReply } from '@/api/operations/shared';
import { itemsOf, positionOf, UnusableReply, withId } from '@/api/replies';
import { isAndroid } from '@/platform/device';
import { loadNewest } from '@/store/requests';
import { actions, type MapSearchItem } from '@/store/velora/slice';

function convertMarker(item: MapItemReply): MapSearchItem {
  const position = positionOf(withId(item, 'key'));
  if (!position) throw new UnusableReply('The marker has no position');
  return { ...item, ...position };
}

export const searchMarkers = ([west, south, east, north]: readonly [number, number, number, number]) =>
  loadNewest('velora/map', async () => {
    const { data } = await create().Map.searchByRegion({
      sw: { longitude: west, latitude: south },
      ne: { longitude: east, latitude: north },
      filter_type: 'all',
      ...(isAndroid && { maxlength: 100 }),
    });
    return actions.setRecords(itemsOf(data.items, convertMarker));
  });

/*
 * Asks the backend for the items inside a map box and hands them, converted, to the slice as an
 * action that replaces or extends its records.
 */
import { create } from '@/api/client';
import { mapRules } from '@/platform/mapRules';
import { loadNewest } from '@/store/requests';
import { convertItems } from '@/store/ui/map/records';
import { actions } from '@/store/velora/slice';
import type { Box } from '@/utils/mapGeometry';

/** What is found in the box replaces the markers, or is added to them. */
export const searchMarkers = ([west, south, east, north]: Box, adds?: boolean) =>
  loadNewest('velora/map', async () => {
    const { data } = await create().Map.searchByRegion({
      sw: { longitude: west, latitude: south },
      ne: { longitude: east, latitude: north },
      filter_type: 'all',
      maxlength: mapRules.maxlength,
    });
    // Leaving out `adds` counts as false, so a plain search replaces the records.
    return (adds ? actions.addRecords : actions.setRecords)(convertItems(data.items));
  });

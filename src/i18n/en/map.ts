/*
 * Supplies the English labels for the map: opening a place in another map, searching the visible
 * area again, and the bus stop filters.
 */
import type { Messages } from '@/i18n/messages';

/**
 * Two messages explain a map with nothing to see, and they are not interchangeable: empty means
 * the area has no spots and invites another search, while noKey means the build lacks a maps key,
 * which searching again cannot cure.
 */
export const map: Messages['map'] = {
  empty: 'No spots available to display\nPlease change the area and search again.',
  noKey: 'This build has no maps key, so it shows no map',
  redoSearchThisArea: 'Redo search in this area',
  viewInAppleMap: 'View in Apple Maps',
  viewInGoogleMap: 'View in Google Maps',
  viewInPilvoMap: 'View in PILVO map',
  zoomInOutOfTheMap: 'Zoom in/out of the map',
  filter: {
    busStopIndication: 'Bus Stop Indication',
    silunaCity: 'Siluna City, Hyogo prefecture / Qorvan Kanko Bus',
    veloraDralleIsland: 'Veloradralle Island, Kagoshima Prefecture / Keltobus',
    filterAlert: 'Filter is applied',
  },
  search: {
    moveToSelectedArea: 'Go to the specified area',
  },
  top: {
    inDetail: 'Details',
  },
};

/*
 * Labels the area, genre, rating and sort choices used to narrow a list of spots.
 */
import type { Messages } from '@/i18n/messages';

/**
 * In upper3_5 the underscore takes the place of the decimal point, which a bare key cannot
 * contain, so its label is "3.5+" beside "4.0+" for upper4.
 */
export const searchFilter: Messages['searchFilter'] = {
  aboutFixSpot: 'To prioritize a spot, long-press the thumbnail to pin it to the top of your lists.',
  areaTitle: 'Area settings',
  genreTitle: 'Genre settings',
  selectRegion: 'Select the region',
  sortDate: 'Your newest ratings come first',
  genreCategory: {
    cafeSweets: 'Cafe / Sweets',
    food: 'Food',
    tourism: 'Tourism / Entertainment',
  },
  googlemapRating: {
    label: 'All Ratings',
    upper3_5: '3.5+',
    upper4: '4.0+',
  },
  action: {
    selectedAll: 'Select All',
  },
};

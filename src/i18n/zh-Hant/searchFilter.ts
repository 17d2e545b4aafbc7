/*
 * Traditional Chinese texts for the search filters by area, genre and rating.
 */
import type { Messages } from '@/i18n/messages';

/**
 * `upper3_5` means 3.5 and above; the underscore replaces the point, which a bare key can't
 * contain.
 */
export const searchFilter: Messages['searchFilter'] = {
  aboutFixSpot: '長按縮圖，即可將想優先查看的地點置頂。',
  areaTitle: '地區設定',
  genreTitle: '類別設定',
  selectRegion: '選擇地區',
  sortDate: '依評價日期由新到舊排列',
  genreCategory: {
    cafeSweets: '咖啡廳・甜點',
    food: '美食',
    tourism: '觀光・娛樂',
  },
  googlemapRating: {
    label: '所有評分',
    upper3_5: '3.5以上',
    upper4: '4.0以上',
  },
  action: {
    selectedAll: '全選',
  },
};

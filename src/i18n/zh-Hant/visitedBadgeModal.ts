/*
 * Traditional Chinese texts for a new badge; `%{region}` receives the region's name.
 */
import type { Messages } from '@/i18n/messages';

export const visitedBadgeModal: Messages['visitedBadgeModal'] = {
  gotBadge: '獲得%{region}徽章！',
  viewMyPage: '查看我的頁面',
  yourVisitedListHasGrown: '「去過」清單又多了新地點',
};

import type { Messages } from '@/i18n/messages';

export const visitedBadgeModal: Messages['visitedBadgeModal'] = {
  gotBadge: '获得%{region}徽章！',
  viewMyPage: '查看我的页面',
  yourVisitedListHasGrown: '“去过”列表里又多了新地点',
};

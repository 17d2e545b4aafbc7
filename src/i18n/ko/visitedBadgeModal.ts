import type { Messages } from '@/i18n/messages';

export const visitedBadgeModal: Messages['visitedBadgeModal'] = {
  gotBadge: '%{region} 배지 획득!',
  viewMyPage: '마이페이지 보기',
  yourVisitedListHasGrown: "'다녀왔어요' 목록에 새로운 스팟이 늘었어요",
};

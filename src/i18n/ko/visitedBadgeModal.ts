import type { Messages } from '@/i18n/messages';

export const visitedBadgeModal: Messages['visitedBadgeModal'] = {
  gotBadge: '%{region} 배지 획득!',
  viewMyPage: '마이페이지 보기',
  yourVisitedListHasGrown: '‘다녀온 곳’ 목록에 새 장소가 추가됐어요',
};

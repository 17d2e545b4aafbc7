/*
 * Supplies the Korean texts of the home screen's dialogs, notices and swipe hints.
 */
import type { Messages } from '@/i18n/messages';

/**
 * The 34 voices, the five seconds and the limit of two places back are plain text, repeated from
 * the Japanese section, so a change has to be made in each language. The ♡ and ✕ signs must match
 * those used for rating.
 */
export const home: Messages['home'] = {
  vessa: {
    playVoice: '보이스 재생',
    mannerMode: '*무음 모드를 해제하고 즐겨 주세요.',
    voiceWhenSwipe: '스와이프할 때 나오는 보이스',
    vessa: '베사',
    overview: '성우이자 내레이터로 활동 중이에요.\n여행과 카페 탐방을 무척 좋아해요.',
    description: 'PILVO에서는 장소를 ✕♡로 평가할 때\n다양한 보이스가 흘러나와요.\n\n보이스는 모두 34가지예요.',
  },
  likeToNopeModal: {
    likeToNope: '♡에서 ✕로 변경했어요',
    preview: '이전 카드로 돌아가기',
  },
  notification: {
    dearAll: '전체 공지',
    forYou: '나에게 온 알림',
    readAll: '모두 읽음',
  },
  quickGuideModal: {
    findSpots: '🔍 장소를 찾아봐요',
    findSpotsNearBy: '5초 만에 주변 장소 발견!',
    searchByArea: '지역·장소 이름으로 검색',
    swipe: '끌리는 대로 스와이프',
    discoverByMatome: '추천 모음에서 발견하기',
    plan: '📝 계획을 세워요',
    createPlan: '나만의 여행 플랜 만들기',
    memories: '📷 추억을 남겨요',
    visitedReview: '‘방문 후기’ 보기',
    doNotShowAgain: '다시 보지 않기',
  },
  pilvoMsgModal: {
    title: 'PILVO 편집부에서\n메시지가 도착했어요',
    viewContents: '내용 보기',
  },
  swipeBackDescription: {
    wantToSwipeBack: '이전 장소를 다시 보고 싶나요?',
    swipeBack: '아래로 스와이프하면\n이전 장소로 돌아갈 수 있어요.',
    limit: '(최대 2곳 전까지)',
  },
};

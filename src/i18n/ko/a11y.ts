import type { Messages } from '@/i18n/messages';

/** Names of controls that show only a picture, for screen readers. */
export const a11y: Messages['a11y'] = {
  showPassword: '비밀번호 표시',
  clearHistory: '검색 기록 모두 삭제',
  searchGuide: '검색 사용법',
  hidePassword: '비밀번호 숨기기',
  previousPhoto: '이전 사진',
  nextPhoto: '다음 사진',
  enlargePhoto: '사진 확대',
  cover: '커버 이미지 %{number}',
  removePhoto: '사진 삭제',
  startTime: '시작 시간',
  endTime: '종료 시간',
  hour: '시',
  minute: '분',
  showInCalendar: '달력에서 보기',
  playVideo: '동영상 재생',
  loading: '불러오는 중',
  pinned: '고정됨',
  selectSpots: '스팟 선택',
  sendByMessage: '메시지로 보내기',
  folderMenu: '폴더 메뉴',
  shareProfile: '프로필 공유',
  nope: '관심 없음',
  settings: '설정',
  notices: '알림',
};

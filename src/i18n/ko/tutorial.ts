import type { Messages } from '@/i18n/messages';

export const tutorial: Messages['tutorial'] = {
  page1: {
    preview: '이전\n사진',
    next: '다음\n사진',
    detail: '자세히',
  },
  page2: {
    next: '다음 장소',
    preview: '이전 장소',
    nope: '관심 없음',
  },
  page3: {
    review: '후기',
    bottomButton: '아래 버튼으로도\n조작할 수 있어요',
  },
};

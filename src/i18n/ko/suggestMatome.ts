import type { Messages } from '@/i18n/messages';

export const suggestMatome: Messages['suggestMatome'] = {
  description: 'PILVO에서 추천 모음 아이디어를 모집하고 있어요! 채택되면 PILVO 편집부에서 감사 메시지를 보내 드려요.',
  example: '예) 비 오는 날에도 즐거운 데이트 장소를 알고 싶어요!\n예) 아이와 갈 수 있는 예쁜 카페를 모아 주세요!',
  thanksModal: {
    description: '아이디어를 보내 주셔서 감사합니다.\n채택되면 알려 드릴게요.',
  },
  title: '추천 모음 아이디어 보내기',
};

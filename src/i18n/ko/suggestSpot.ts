import type { Messages } from '@/i18n/messages';

export const suggestSpot: Messages['suggestSpot'] = {
  reference: '참고 정보로 Instagram 게시물의 URL을 붙여넣어도 돼요!',
  tellMeInfo: '새로 문을 연 가게나 장소의 정보를 알려 주세요! 채택되면 PILVO 편집부에서 감사 메시지를 보내 드려요.',
  title: '등록 요청',
  urlHomepage: '홈페이지 URL',
  thanksModal: {
    title: '제안해 주셔서 감사합니다!',
    description: '정보를 알려 주셔서 감사합니다.\n채택되면 알려 드릴게요.',
  },
  name: {
    title: '장소 이름',
    placeholder: '예) 오모테산도 카페',
  },
  gogolemapUrl: {
    title: 'Google 지도 URL',
    required: '*필수',
  },
  instagramUrl: {
    title: '공식 Instagram URL',
    placeholder: 'https://www.instagram.com/XXXXXX',
  },
  recommendPoint: {
    title: '추천 포인트',
    placeholder: '예) 창이 커서 바다를 보며 느긋하게 쉴 수 있어요.',
  },
};

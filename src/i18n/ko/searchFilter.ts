import type { Messages } from '@/i18n/messages';

export const searchFilter: Messages['searchFilter'] = {
  aboutFixSpot: '먼저 보고 싶은 장소는 썸네일을 길게 눌러 목록 맨 위에 고정할 수 있어요.',
  areaTitle: '지역 설정',
  genreTitle: '카테고리 설정',
  selectRegion: '지역 선택',
  sortDate: '최근에 평가한 순서로 표시돼요',
  genreCategory: {
    cafeSweets: '카페·디저트',
    food: '음식',
    tourism: '관광·엔터테인먼트',
  },
  googlemapRating: {
    label: '모든 평점',
    upper3_5: '3.5 이상',
    upper4: '4.0 이상',
  },
  action: {
    selectedAll: '모두 선택',
  },
};

import type { Messages } from '@/i18n/messages';

export const search: Messages['search'] = {
  empty: {
    spotNotFound: '조건에 맞는 장소가 없어요',
    mapNotFound: '조건에 맞는 추천 모음이 없어요',
  },
  japan: {
    japanAndAbroad: '일본·해외의 최신 장소',
    frequentlySearchedArea: '자주 검색되는 지역',
  },
  near: {
    title: '현 위치 근처의 장소',
    orderNear: '가까운 순',
    orderPopular: '인기순',
    orderLatest: '최신순',
    areaSelection: '지역 선택',
  },
  searchCondition: {
    history: {
      maxLength: '(최대 10개)',
    },
    searchMatome: '추천 모음 검색',
    searchSpot: '장소 찾기',
  },
  searchSpot: {
    nearbySpots: '근처 장소',
    cafe: '카페',
    photogenic: '인스타 감성',
    food: '맛집',
    sightseeing: '관광',
    alchol: '술',
    searchHistory: '검색 기록',
    station: '역',
    prefecture: '지역',
    premiumOnly: '엄선한 장소만',
    goback: '이전 화면으로',
    changeFilter: '필터를 바꿔 보세요',
    tryChangingFilter: '필터를 바꿔 보세요',
    switchAll: '‘전체’로 전환하거나',
    spotNotFound: '장소를 찾지 못했어요',
  },
  searchTop: {
    areaStationSpotName: '지역, 역, 장소 이름',
    feature: '특집',
    near: '근처',
    japanAndAbroad: '일본/해외',
    shortcut: {
      zendra: '⛴️ 도쿄의 젠드라로 떠나요! 분명 마음에 들 거예요♪',
      velora: '🏝️ 차가 없어도 괜찮아요! 벨로라로 섬 여행을 떠나요♪',
      siluna: '🚌 버스로 떠나요! 실루나 도시 여행♪',
      merova: '⛩️ ‘고슈인’을 모으며 메로바의 매력을 만나 보세요',
    },
    timeline: '타임라인',
  },
  text: {
    openNow: '영업 중',
    displayingSpots: '지금 영업 중인 장소만 표시하고 있어요',
  },
  youtubers: {
    introduceTobisuLife: '앱 소개 영상 by TOBISU LIFE',
    pilvoIntroducetobisuLife2ndCh: 'YouTube ‘TOBISU LIFE’의 세컨드 채널에서 PILVO를 소개하고 있어요',
    audioWillBePlayed: '※ 소리가 재생돼요',
    watchTobisulife2ndCh: 'TOBISU LIFE 세컨드 채널 보기',
    tobisuDaily: 'TOBISU DAILY',
  },
};

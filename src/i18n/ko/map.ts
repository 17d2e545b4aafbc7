/*
 * Supplies the Korean texts for the map, its bus stop filter and its links to other map apps.
 */
import type { Messages } from '@/i18n/messages';

/**
 * The noKey text is for a build without a map key, while empty is for an area with no places to
 * show.
 */
export const map: Messages['map'] = {
  empty: '표시할 장소가 없어요\n지역을 바꿔 다시 검색해 주세요.',
  noKey: '이 빌드에는 지도 키가 없어 지도가 표시되지 않아요',
  redoSearchThisArea: '이 지역에서 다시 검색',
  viewInAppleMap: 'Apple 지도에서 보기',
  viewInGoogleMap: 'Google 지도에서 보기',
  viewInPilvoMap: 'PILVO 지도에서 보기',
  zoomInOutOfTheMap: '지도를 확대·축소해 보세요',
  filter: {
    busStopIndication: '버스 정류장 표시',
    silunaCity: '효고현 실루나시 / 코르반 관광버스',
    veloraDralleIsland: '가고시마현 벨로라드랄섬 / 켈토버스',
    filterAlert: '필터가 적용되어 있어요',
  },
  search: {
    moveToSelectedArea: '선택한 지역으로 이동',
  },
  top: {
    inDetail: '자세히',
  },
};

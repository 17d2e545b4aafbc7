/*
 * Traditional Chinese texts for the map, its filters and its links to other map apps. `noKey` is
 * shown in place of a map when the build has no map key, whereas `empty` speaks of a search
 * without results.
 */
import type { Messages } from '@/i18n/messages';

export const map: Messages['map'] = {
  empty: '沒有可顯示的地點\n請換個地區重新搜尋',
  noKey: '此版本沒有地圖金鑰，因此不顯示地圖',
  redoSearchThisArea: '重新搜尋此區域',
  viewInAppleMap: '在 Apple 地圖中查看',
  viewInGoogleMap: '在 Google 地圖中查看',
  viewInPilvoMap: '在 PILVO 地圖中查看',
  zoomInOutOfTheMap: '可放大或縮小地圖',
  filter: {
    busStopIndication: '顯示公車站',
    silunaCity: '兵庫縣 Siluna 市 / Qorvan 觀光巴士',
    veloraDralleIsland: '鹿兒島縣 Veloradralle 島 / Keltobus',
    filterAlert: '已套用篩選條件',
  },
  search: {
    moveToSelectedArea: '前往所選地區',
  },
  top: {
    inDetail: '詳情',
  },
};

import type { Messages } from '@/i18n/messages';

export const map: Messages['map'] = {
  empty: '没有可显示的地点\n请换个地区重新搜索',
  noKey: '此版本没有地图密钥，因此不显示地图',
  redoSearchThisArea: '重新搜索此区域',
  viewInAppleMap: '在 Apple 地图中查看',
  viewInGoogleMap: '在 Google 地图中查看',
  viewInPilvoMap: '在 PILVO 地图中查看',
  zoomInOutOfTheMap: '可放大或缩小地图',
  filter: {
    busStopIndication: '显示公交站',
    silunaCity: '兵库县 Siluna 市 / Qorvan 观光巴士',
    veloraDralleIsland: '鹿儿岛县 Veloradralle 岛 / Keltobus',
    filterAlert: '已应用筛选条件',
  },
  search: {
    moveToSelectedArea: '前往所选地区',
  },
  top: {
    inDetail: '详情',
  },
};

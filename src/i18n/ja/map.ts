/**
 * Japanese texts for the map: links to other map apps, area search, the bus stop filter, and a
 * notice for builds that have no map key, where no map appears.
 */
export const map = {
  empty: '表示できるスポットがありません\nエリアを変えて再検索してください',
  noKey: 'このビルドには地図のキーがないため、地図は表示されません',
  redoSearchThisArea: 'このエリアを再検索',
  viewInAppleMap: 'Appleマップで見る',
  viewInGoogleMap: 'Googleマップで見る',
  viewInPilvoMap: 'PILVOマップで見る',
  zoomInOutOfTheMap: 'マップを拡大・縮小できます',
  filter: {
    busStopIndication: 'バス停の表示',
    silunaCity: '兵庫県シルナ市 / コルヴァン観光バス',
    veloraDralleIsland: '鹿児島県ヴェローラドラル島 / ケルトバス',
    filterAlert: 'フィルタが適用されています',
  },
  search: {
    moveToSelectedArea: '指定したエリアに移動',
  },
  top: {
    inDetail: '詳しく',
  },
};

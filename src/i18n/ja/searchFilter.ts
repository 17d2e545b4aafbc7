/**
 * Japanese texts for filtering and sorting spots; in upper3_5 the underscore stands for the
 * decimal point, giving 3.5 or higher.
 */
export const searchFilter = {
  aboutFixSpot: '優先したいスポットは、サムネイルを長押しするとリストの先頭にピン留めできます。',
  areaTitle: 'エリア設定',
  genreTitle: 'ジャンル設定',
  selectRegion: '地域を選択',
  sortDate: '評価した日が新しい順に並んでいます',
  genreCategory: {
    cafeSweets: 'カフェ・スイーツ',
    food: 'フード',
    tourism: '観光・娯楽',
  },
  googlemapRating: {
    label: 'すべての評価',
    upper3_5: '3.5以上',
    upper4: '4.0以上',
  },
  action: {
    selectedAll: 'すべて選択',
  },
};

import type { Messages } from '@/i18n/messages';

export const searchFilter: Messages['searchFilter'] = {
  aboutFixSpot: '长按缩略图，即可将想优先查看的地点置顶。',
  areaTitle: '地区设置',
  genreTitle: '类别设置',
  selectRegion: '选择地区',
  sortDate: '按评价日期由新到旧排列',
  genreCategory: {
    cafeSweets: '咖啡馆・甜点',
    food: '美食',
    tourism: '观光・娱乐',
  },
  googlemapRating: {
    label: '所有评分',
    upper3_5: '3.5以上',
    upper4: '4.0以上',
  },
  action: {
    selectedAll: '全选',
  },
};

import type { Messages } from '@/i18n/messages';

export const search: Messages['search'] = {
  empty: {
    spotNotFound: '没有符合条件的地点',
    mapNotFound: '没有符合条件的精选合集',
  },
  japan: {
    japanAndAbroad: '日本及海外的最新地点',
    frequentlySearchedArea: '热门搜索地区',
  },
  near: {
    title: '当前位置附近的地点',
    orderNear: '距离最近',
    orderPopular: '人气最高',
    orderLatest: '最新发布',
    areaSelection: '选择地区',
  },
  searchCondition: {
    history: {
      maxLength: '(最多10条)',
    },
    searchMatome: '搜索精选合集',
    searchSpot: '查找地点',
  },
  searchSpot: {
    nearbySpots: '附近的地点',
    cafe: '咖啡馆',
    photogenic: '出片',
    food: '美食',
    sightseeing: '观光',
    alchol: '小酌',
    searchHistory: '搜索历史',
    station: '车站',
    prefecture: '地区',
    premiumOnly: '仅看严选',
    goback: '返回上一页',
    changeFilter: '或更改筛选条件试试',
    tryChangingFilter: '试试更改筛选条件',
    switchAll: '切换到“全部”，',
    spotNotFound: '未找到地点',
  },
  searchTop: {
    areaStationSpotName: '地区、车站、地点名称',
    feature: '专题',
    near: '附近',
    japanAndAbroad: '日本/海外',
    shortcut: {
      zendra: '⛴️ 去东京的 Zendra 逛逛吧！你一定会喜欢♪',
      velora: '🏝️ 不开车也能玩！来一场 Velora 海岛之旅吧♪',
      siluna: '🚌 坐上巴士，畅游 Siluna 市区♪',
      merova: '⛩️ 收集“御朱印”，感受 Merova 的魅力',
    },
    timeline: '动态',
  },
  text: {
    openNow: '营业中',
    displayingSpots: '正在显示营业中的地点',
  },
  youtubers: {
    introduceTobisuLife: 'App 介绍视频 by TOBISU LIFE',
    pilvoIntroducetobisuLife2ndCh: 'YouTube“TOBISU LIFE”的第二频道介绍了 PILVO',
    audioWillBePlayed: '※将播放声音',
    watchTobisulife2ndCh: '观看 TOBISU LIFE 第二频道',
    tobisuDaily: 'TOBISU DAILY',
  },
};

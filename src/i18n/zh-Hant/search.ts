/*
 * Traditional Chinese texts for the search: its top page, conditions and history, nearby spots,
 * empty results and the page about a video channel.
 */
import type { Messages } from '@/i18n/messages';

/**
 * Some texts are parts of one sentence. `switchAll` ends with a comma and `changeFilter` begins
 * with "or", so they read on in that order, whereas `tryChangingFilter` stands by itself. The 10
 * entries in `history.maxLength` are fixed text, so a different limit needs a new wording here.
 * The emoji at the start of each `shortcut` are part of the text as well.
 */
export const search: Messages['search'] = {
  empty: {
    spotNotFound: '沒有符合條件的地點',
    mapNotFound: '沒有符合條件的精選合輯',
  },
  japan: {
    japanAndAbroad: '日本及海外的最新地點',
    frequentlySearchedArea: '熱門搜尋地區',
  },
  near: {
    title: '目前位置附近的地點',
    orderNear: '距離最近',
    orderPopular: '人氣最高',
    orderLatest: '最新發布',
    areaSelection: '選擇地區',
  },
  searchCondition: {
    history: {
      maxLength: '(最多10筆)',
    },
    searchMatome: '搜尋精選合輯',
    searchSpot: '尋找地點',
  },
  searchSpot: {
    nearbySpots: '附近的地點',
    cafe: '咖啡廳',
    photogenic: '好拍',
    food: '美食',
    sightseeing: '觀光',
    alchol: '小酌',
    searchHistory: '搜尋紀錄',
    station: '車站',
    prefecture: '地區',
    premiumOnly: '只看嚴選',
    goback: '返回上一頁',
    changeFilter: '或變更篩選條件試試',
    tryChangingFilter: '試試變更篩選條件',
    switchAll: '切換至「全部」，',
    spotNotFound: '找不到地點',
  },
  searchTop: {
    areaStationSpotName: '地區、車站、地點名稱',
    feature: '專題',
    near: '附近',
    japanAndAbroad: '日本/海外',
    shortcut: {
      zendra: '⛴️ 去東京的 Zendra 走走吧！你一定會喜歡♪',
      velora: '🏝️ 不開車也能玩！來一趟 Velora 島嶼之旅吧♪',
      siluna: '🚌 搭上公車，暢遊 Siluna 市區♪',
      merova: '⛩️ 收集「御朱印」，探索 Merova 的魅力',
    },
    timeline: '動態',
  },
  text: {
    openNow: '營業中',
    displayingSpots: '正在顯示營業中的地點',
  },
  youtubers: {
    introduceTobisuLife: 'App 介紹影片 by TOBISU LIFE',
    pilvoIntroducetobisuLife2ndCh: 'YouTube「TOBISU LIFE」的第二頻道介紹了 PILVO',
    audioWillBePlayed: '※將播放聲音',
    watchTobisulife2ndCh: '觀看 TOBISU LIFE 第二頻道',
    tobisuDaily: 'TOBISU DAILY',
  },
};

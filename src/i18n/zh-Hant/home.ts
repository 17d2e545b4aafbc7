/*
 * Traditional Chinese texts for the home screen: the voice character, notices, the quick guide and
 * the swipe hints. The type annotation ties the keys to the shared messages, so a key is renamed
 * there first. A `\n` sets a line break within the text.
 */
import type { Messages } from '@/i18n/messages';

/**
 * The limit of 2 spots in `swipeBackDescription.limit` is part of the text, not passed in.
 */
export const home: Messages['home'] = {
  vessa: {
    playVoice: '播放語音',
    mannerMode: '※請先關閉靜音模式再欣賞。',
    voiceWhenSwipe: '滑動時的語音',
    vessa: 'Vessa',
    overview: '聲優、旁白配音員，\n最愛旅行和逛咖啡館。',
    description: '在 PILVO 用✕♡評價地點時，\n會播放各式各樣的語音。\n\n語音共有34種。',
  },
  likeToNopeModal: {
    likeToNope: '已從♡改為✕',
    preview: '返回上一張',
  },
  notification: {
    dearAll: '全體通知',
    forYou: '給你的通知',
    readAll: '全部標為已讀',
  },
  quickGuideModal: {
    findSpots: '🔍 尋找地點',
    findSpotsNearBy: '5秒發現附近的好去處！',
    searchByArea: '以地區或地點名稱搜尋',
    swipe: '憑直覺滑一滑',
    discoverByMatome: '從精選合輯裡發現',
    plan: '📝 規劃行程',
    createPlan: '建立你的旅行行程',
    memories: '📷 留下回憶',
    visitedReview: '查看「造訪評論」',
    doNotShowAgain: '不再顯示',
  },
  pilvoMsgModal: {
    title: '收到一則來自\nPILVO 編輯部的訊息',
    viewContents: '查看內容',
  },
  swipeBackDescription: {
    wantToSwipeBack: '想再看看上一個地點？',
    swipeBack: '向下滑動即可回到先前的地點',
    limit: '（最多返回2個）',
  },
};

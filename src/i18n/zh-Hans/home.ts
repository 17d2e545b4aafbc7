import type { Messages } from '@/i18n/messages';

export const home: Messages['home'] = {
  vessa: {
    playVoice: '播放语音',
    mannerMode: '※请先关闭静音模式再欣赏。',
    voiceWhenSwipe: '滑动时的语音',
    vessa: 'Vessa',
    overview: '声优、旁白配音员，\n最爱旅行和逛咖啡馆。',
    description: '在 PILVO 用✕♡评价地点时，\n会响起各种各样的语音。\n\n语音共有34种。',
  },
  likeToNopeModal: {
    likeToNope: '已从♡改为✕',
    preview: '返回上一张',
  },
  notification: {
    dearAll: '全体通知',
    forYou: '给你的通知',
    readAll: '全部标为已读',
  },
  quickGuideModal: {
    findSpots: '🔍 寻找地点',
    findSpotsNearBy: '5秒发现附近的好去处！',
    searchByArea: '按地区或地点名称搜索',
    swipe: '凭直觉滑一滑',
    discoverByMatome: '从精选合集里发现',
    plan: '📝 制定计划',
    createPlan: '创建你的旅行行程',
    memories: '📷 留下回忆',
    visitedReview: '查看“到访点评”',
    doNotShowAgain: '不再显示',
  },
  pilvoMsgModal: {
    title: '收到了一条来自\nPILVO 编辑部的消息',
    viewContents: '查看内容',
  },
  swipeBackDescription: {
    wantToSwipeBack: '想再看看上一个地点？',
    swipeBack: '向下滑动即可回到之前的地点',
    limit: '（最多回退2个）',
  },
};

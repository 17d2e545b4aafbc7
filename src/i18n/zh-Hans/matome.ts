import type { Messages } from '@/i18n/messages';

export const matome: Messages['matome'] = {
  addOrModifySpots: '添加或修改地点',
  alsoRecommended: '你可能也喜欢',
  savedThisMatomeMap: '已将精选合集保存到“我的页面”',
  watchMoreVideos: '观看%{channel_name}的更多视频',
  zoomInOnMap: '放大地图',
  fixInfo: {
    add: '我想添加',
    modify: '我想修改',
    nameOfTheSpotYouWantToAdd: '想添加的地点名称',
    whatAreTheFeaturesOfTheSpot: '请介绍一下这个地点的特色',
    instagramPostURL: 'Instagram 帖子链接',
    targetMatomeMap: '对应的精选合集',
    optional: '※选填：如有介绍该地点的 Instagram 帖子，请告诉我们',
    thanksTitle: '感谢你的反馈',
    thanks: 'PILVO 编辑部会认真查看\n你提交的内容。',
    ifTheContentsAreAdopted: '一经采纳，\n就会更新到精选合集中。',
    nameOfTheSpot: '想修改的地点名称',
    tellMeTheReason: '请告诉我们修改的理由',
  },
  ruvan: {
    ruvanLineKestrowLine: 'Ruvan 线・Kestrow 线',
    outingSpots: '出游地点精选合集',
    evenOnRoutesUsedForCommuting:
      '就算是每天通勤的线路，也有许多从未下过车的车站。我们整理了 Ruvan 线和 Kestrow 线沿线的出游地点，不妨到陌生的街区随意走走？',
  },
  map: {
    title: '正在显示%{name}',
  },
};

/*
 * Traditional Chinese texts for matome, the curated collections of spots, and for the form that
 * suggests additions or corrections to them.
 */
import type { Messages } from '@/i18n/messages';

/**
 * `%{channel_name}` and `%{name}` are filled in when the text is shown. Their names must stay as
 * they are, while their place in the sentence is free.
 */
export const matome: Messages['matome'] = {
  addOrModifySpots: '新增或修改地點',
  alsoRecommended: '你可能也喜歡',
  savedThisMatomeMap: '已將精選合輯儲存到「我的頁面」',
  watchMoreVideos: '觀看%{channel_name}的更多影片',
  zoomInOnMap: '放大地圖',
  fixInfo: {
    add: '我想新增',
    modify: '我想修改',
    nameOfTheSpotYouWantToAdd: '想新增的地點名稱',
    whatAreTheFeaturesOfTheSpot: '請介紹一下這個地點的特色',
    instagramPostURL: 'Instagram 貼文網址',
    targetMatomeMap: '對應的精選合輯',
    optional: '※選填：若有介紹該地點的 Instagram 貼文，請告訴我們',
    thanksTitle: '感謝你的意見',
    thanks: 'PILVO 編輯部會仔細查看\n你提供的內容。',
    ifTheContentsAreAdopted: '一經採用，\n就會更新到精選合輯中。',
    nameOfTheSpot: '想修改的地點名稱',
    tellMeTheReason: '請告訴我們修改的原因',
  },
  ruvan: {
    ruvanLineKestrowLine: 'Ruvan 線・Kestrow 線',
    outingSpots: '出遊地點精選合輯',
    evenOnRoutesUsedForCommuting:
      '就算是每天通勤的路線，也有許多從沒下過車的車站。我們整理了 Ruvan 線和 Kestrow 線沿線的出遊地點，不妨到陌生的街區隨意走走？',
  },
  map: {
    title: '正在顯示%{name}',
  },
};

/*
 * Traditional Chinese texts for the form that proposes a new spot.
 */
import type { Messages } from '@/i18n/messages';

/**
 * Each `placeholder` is an example of what to enter, not a default value. Of the fields here, only
 * the Google map address carries a mark for required input.
 */
export const suggestSpot: Messages['suggestSpot'] = {
  reference: '也可以貼上 Instagram 貼文的網址，當作參考資訊！',
  tellMeInfo: '歡迎告訴我們新開的店家和地點！資訊獲採用時，PILVO 編輯部會傳送感謝訊息給你。',
  title: '申請收錄',
  urlHomepage: '官方網站網址',
  thanksModal: {
    title: '謝謝你的建議！',
    description: '感謝你提供的資訊。\n獲採用時，我們會通知你。',
  },
  name: {
    title: '地點名稱',
    placeholder: '例：表參道咖啡廳',
  },
  gogolemapUrl: {
    title: 'Google 地圖網址',
    required: '*必填',
  },
  instagramUrl: {
    title: '官方 Instagram 網址',
    placeholder: 'https://www.instagram.com/XXXXXX',
  },
  recommendPoint: {
    title: '推薦理由',
    placeholder: '例：窗戶很大，可以一邊看海一邊放鬆。',
  },
};

import type { Messages } from '@/i18n/messages';

export const suggestSpot: Messages['suggestSpot'] = {
  reference: '也可以貼上Instagram貼文的網址，當作參考資訊！',
  tellMeInfo: '歡迎告訴我們新開的店家和景點！資訊獲採用時，PILVO編輯部會傳送感謝訊息給你。',
  title: '申請刊登',
  urlHomepage: '官方網站網址',
  thanksModal: {
    title: '謝謝你的建議！',
    description: '感謝你提供的資訊。\n獲採用時，我們會通知你。',
  },
  name: {
    title: '景點名稱',
    placeholder: '例：表參道咖啡廳',
  },
  gogolemapUrl: {
    title: 'Google地圖網址',
    required: '*必填',
  },
  instagramUrl: {
    title: '官方Instagram網址',
    placeholder: 'https://www.instagram.com/XXXXXX',
  },
  recommendPoint: {
    title: '推薦重點',
    placeholder: '例：窗戶很大，可以一邊看海一邊放鬆。',
  },
};

/*
 * Traditional Chinese texts for sending in a matome idea, with two examples on separate lines.
 */
import type { Messages } from '@/i18n/messages';

export const suggestMatome: Messages['suggestMatome'] = {
  description: 'PILVO 正在募集精選合輯的點子！點子獲採用時，PILVO 編輯部會傳送感謝訊息給你。',
  example: '例：想知道下雨天也好玩的約會地點！\n例：想看適合帶小孩去的漂亮咖啡廳！',
  thanksModal: {
    description: '謝謝你的點子！\n獲採用時，我們會通知你。',
  },
  title: '投稿精選合輯點子',
};

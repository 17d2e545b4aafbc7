import type { Messages } from '@/i18n/messages';

export const suggestMatome: Messages['suggestMatome'] = {
  description: 'PILVO 正在征集精选合集的创意！创意一经采用，PILVO 编辑部会给你发送感谢消息。',
  example: '例：想知道下雨天也能玩得开心的约会地点！\n例：想看适合带孩子去的漂亮咖啡馆合集！',
  thanksModal: {
    description: '谢谢你的创意！\n如果被采用，我们会通知你。',
  },
  title: '投稿精选合集创意',
};

import type { Messages } from '@/i18n/messages';

export const suggestSpot: Messages['suggestSpot'] = {
  reference: '也可以粘贴 Instagram 帖子的链接，作为参考信息！',
  tellMeInfo: '欢迎告诉我们新开的店铺和地点！信息一经采用，PILVO 编辑部会给你发送感谢消息。',
  title: '申请收录',
  urlHomepage: '官网链接',
  thanksModal: {
    title: '谢谢你的建议！',
    description: '感谢你提供的信息。\n如果被采用，我们会通知你。',
  },
  name: {
    title: '地点名称',
    placeholder: '例：表参道咖啡馆',
  },
  gogolemapUrl: {
    title: 'Google 地图链接',
    required: '*必填',
  },
  instagramUrl: {
    title: '官方 Instagram 链接',
    placeholder: 'https://www.instagram.com/XXXXXX',
  },
  recommendPoint: {
    title: '推荐理由',
    placeholder: '例：窗户很大，可以一边看海一边放松。',
  },
};

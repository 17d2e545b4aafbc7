import type { Messages } from '@/i18n/messages';

export const officializeModal: Messages['officializeModal'] = {
  adopted: '已入选 PILVO 认证地点',
  byInstagram: '你从 Instagram 保存的地点\n已入选 PILVO 认证地点！',
  congratulations: '恭喜！',
  readMore: '查看详情',
};

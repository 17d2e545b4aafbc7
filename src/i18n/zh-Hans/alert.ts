import type { Messages } from '@/i18n/messages';

export const alert: Messages['alert'] = {
  accountChanged: '已切换到其他标签页的账号',
  accurredError: '出错了',
  failedGetSpot: '无法获取地点信息',
  networkError: '网络出错了',
};

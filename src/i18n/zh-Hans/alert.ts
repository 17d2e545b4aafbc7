import type { Messages } from '@/i18n/messages';

export const alert: Messages['alert'] = {
  accurredError: '出错了',
  failedGetSpot: '无法获取地点信息',
  networkError: '网络出错了',
};

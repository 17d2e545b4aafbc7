import type { Messages } from '@/i18n/messages';

export const alert: Messages['alert'] = {
  accurredError: '發生錯誤',
  failedGetSpot: '無法取得地點資訊',
  networkError: '網路發生錯誤',
};

import type { Messages } from '@/i18n/messages';

export const alert: Messages['alert'] = {
  accountChanged: '已切換為其他分頁的帳號',
  accurredError: '發生錯誤',
  failedGetSpot: '無法取得地點資訊',
  networkError: '網路發生錯誤',
};

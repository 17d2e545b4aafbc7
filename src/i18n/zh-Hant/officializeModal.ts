/*
 * Traditional Chinese congratulations for a saved Instagram spot that became an official one.
 */
import type { Messages } from '@/i18n/messages';

export const officializeModal: Messages['officializeModal'] = {
  adopted: '已入選 PILVO 認證地點',
  byInstagram: '你從 Instagram 儲存的地點\n已入選 PILVO 認證地點！',
  congratulations: '恭喜！',
  readMore: '查看詳情',
};

/*
 * Traditional Chinese texts for failed loading, with reload and sign-in choices.
 */
import type { Messages } from '@/i18n/messages';

export const reload: Messages['reload'] = {
  loadFailed: '載入失敗',
  soryMessage: '造成您的不便，\n我們深感抱歉。\n請嘗試重新載入。',
  retry: '重新載入',
  reLogin: '重新登入',
  reloadError: '無法載入',
};

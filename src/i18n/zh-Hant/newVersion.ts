/*
 * Traditional Chinese texts that offer an update to a new version.
 */
import type { Messages } from '@/i18n/messages';

export const newVersion: Messages['newVersion'] = {
  later: '稍後',
  thankYou: '感謝你一直以來的支持。\n我們做了改進，用起來更加方便。\n快來體驗最新版 PILVO 吧。',
  title: '新版本已推出',
  update: '立即更新',
};

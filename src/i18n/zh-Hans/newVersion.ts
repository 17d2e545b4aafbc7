import type { Messages } from '@/i18n/messages';

export const newVersion: Messages['newVersion'] = {
  later: '稍后',
  thankYou: '感谢你一直以来的支持。\n我们做了改进，用起来更加方便。\n快来体验最新版 PILVO 吧。',
  title: '有新版本可用',
  update: '立即更新',
};

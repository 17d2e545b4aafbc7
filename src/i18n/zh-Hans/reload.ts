import type { Messages } from '@/i18n/messages';

export const reload: Messages['reload'] = {
  loadFailed: '加载失败',
  soryMessage: '给您带来不便，\n我们深表歉意。\n请尝试重新加载。',
  retry: '重新加载',
  reLogin: '重新登录',
  reloadError: '无法加载',
};

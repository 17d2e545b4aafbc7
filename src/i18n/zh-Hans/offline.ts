import type { Messages } from '@/i18n/messages';

export const offline: Messages['offline'] = {
  noConnectedNetwork: '未连接到网络',
  noNetworkConnection: '没有网络连接',
  retry: '重试',
  tryAgain: '请检查网络连接，\n然后重试。',
};

/*
 * Traditional Chinese texts for a missing network connection.
 */
import type { Messages } from '@/i18n/messages';

export const offline: Messages['offline'] = {
  noConnectedNetwork: '未連線至網路',
  noNetworkConnection: '沒有網路連線',
  retry: '重試',
  tryAgain: '請檢查網路連線，\n然後再試一次。',
};

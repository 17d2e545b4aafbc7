/*
 * Korean texts for a lost connection, with a retry label.
 */
import type { Messages } from '@/i18n/messages';

export const offline: Messages['offline'] = {
  noConnectedNetwork: '네트워크에 연결되어 있지 않아요',
  noNetworkConnection: '네트워크 연결 없음',
  retry: '다시 시도',
  tryAgain: '인터넷 연결을 확인하고\n다시 시도해 주세요.',
};

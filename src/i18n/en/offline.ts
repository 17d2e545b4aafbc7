/*
 * Supplies the messages for a lost network connection and the label for retrying.
 */
import type { Messages } from '@/i18n/messages';

export const offline: Messages['offline'] = {
  noConnectedNetwork: 'Not connected to network',
  noNetworkConnection: 'No network connection',
  retry: 'Retry',
  tryAgain: 'Check your internet connection,\nand try again.',
};

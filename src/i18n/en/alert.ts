import type { Messages } from '@/i18n/messages';

export const alert: Messages['alert'] = {
  accountChanged: 'Switched to the account in your other tab',
  accurredError: 'Error occurred',
  failedGetSpot: 'Failed to get spot information',
  networkError: 'Network error occurred',
};

import type { Messages } from '@/i18n/messages';

export const alert: Messages['alert'] = {
  accurredError: 'Error occurred',
  failedGetSpot: 'Failed to get spot information',
  networkError: 'Network error occurred',
};

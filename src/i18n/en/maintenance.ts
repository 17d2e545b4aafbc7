/*
 * Holds the notice shown during maintenance, whose 30-minute maximum is fixed text and not a
 * running estimate.
 */
import type { Messages } from '@/i18n/messages';

export const maintenance: Messages['maintenance'] = {
  nowMaintenance: 'Now under maintenance.',
  wait: 'We apologize for any inconvenience caused.\n\nWe are currently undergoing maintenance to improve the application.\n\nPlease wait a few more minutes.\n(Maximum 30 minutes)',
};

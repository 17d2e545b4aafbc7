/*
 * Words the update prompt, pairing a short thank-you with the choices to update or put it off.
 */
import type { Messages } from '@/i18n/messages';

export const newVersion: Messages['newVersion'] = {
  later: 'Later',
  thankYou:
    'Thank you for your continued support.\nWe have further improved it for easier use.\nPlease try the latest version of PILVO.',
  title: 'New version available',
  update: 'Update',
};

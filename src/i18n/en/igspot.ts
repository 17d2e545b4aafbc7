/*
 * Provides the warning and button label for changing a spot to ✕, which tells the user that the
 * spot and its review are lost for good.
 */
import type { Messages } from '@/i18n/messages';

export const igspot: Messages['igspot'] = {
  action: {
    confirmNothing:
      'If you change this spot to ✕, it will be deleted together with any review you have written, and it cannot be restored. Is that all right?',
    changeNothing: 'Change to ✕',
  },
};

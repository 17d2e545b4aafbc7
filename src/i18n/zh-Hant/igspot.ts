/*
 * Traditional Chinese warning and button for changing a spot to ✕, which also deletes its review.
 */
import type { Messages } from '@/i18n/messages';

export const igspot: Messages['igspot'] = {
  action: {
    confirmNothing: '改為✕後，此地點會連同你寫過的評論一起刪除，且無法復原。確定嗎？',
    changeNothing: '改為✕',
  },
};

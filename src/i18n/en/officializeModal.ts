/*
 * Words the congratulations shown when a spot saved from Instagram is adopted as PILVO-approved.
 */
import type { Messages } from '@/i18n/messages';

export const officializeModal: Messages['officializeModal'] = {
  adopted: 'Adopted as a PILVO-approved spot',
  byInstagram: 'A spot saved from Instagram has been selected as a PILVO-approved spot!',
  congratulations: 'Congratulations!',
  readMore: 'Read more',
};

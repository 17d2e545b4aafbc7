/*
 * Supplies the English labels for the three tutorial pages, with \n splitting the longer ones over
 * two lines.
 */
import type { Messages } from '@/i18n/messages';

export const tutorial: Messages['tutorial'] = {
  page1: {
    preview: 'Previous\nPhoto',
    next: 'Next\nPhoto',
    detail: 'Details',
  },
  page2: {
    next: 'Next Spot',
    preview: 'Preview Spot',
    nope: 'Nope',
  },
  page3: {
    review: 'Review',
    bottomButton: 'Can also be operated\nusing the buttons below',
  },
};

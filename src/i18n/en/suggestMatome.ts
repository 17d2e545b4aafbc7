/*
 * Words the form where users propose a Top Picks idea, with two sample ideas separated by a line
 * break and a thank-you text for after sending.
 */
import type { Messages } from '@/i18n/messages';

export const suggestMatome: Messages['suggestMatome'] = {
  description:
    'PILVO is looking for ideas for Top Picks! If your idea is selected, the PILVO editorial office will send you a thank you message.',
  example: 'Ex: Date spots that are fun even on a rainy day!\nEx: Stylish cafes where I can take my kids!',
  thanksModal: {
    description: "Thanks for sharing your idea. We'll let you know if we use it.",
  },
  title: 'Post Top Picks idea',
};

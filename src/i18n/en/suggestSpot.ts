/*
 * Supplies the English wording of the form for proposing a new spot, together with the thank-you
 * dialog that belongs to it.
 */
import type { Messages } from '@/i18n/messages';

/**
 * Of the form fields, only gogolemapUrl carries a required mark. Its spelling matches the key in
 * the Japanese section, so a rename has to cover every language and each lookup.
 */
export const suggestSpot: Messages['suggestSpot'] = {
  reference: 'You may paste the URL of your Instagram post into the reference information!',
  tellMeInfo:
    'Please send us information on newly opened stores and spots! If your information is selected, the PILVO editorial department will send you a thank-you message.',
  title: 'Publication Request',
  urlHomepage: 'URL of the homepage',
  thanksModal: {
    title: 'Thank you for your suggestion.',
    description: "Thanks for the information. We'll let you know if we use it.",
  },
  name: {
    title: 'Spot Name',
    placeholder: 'Ex: Omotesando Cafe',
  },
  gogolemapUrl: {
    title: 'Google Maps URL',
    required: '*Required',
  },
  instagramUrl: {
    title: 'Official Instagram URL',
    placeholder: 'https://www.instagram.com/XXXXXX',
  },
  recommendPoint: {
    title: 'Recommended Points',
    placeholder: 'Ex: Big windows, and you can relax with a view of the sea.',
  },
};

import { Translator } from '@/i18n/Translator';

/** Nothing where any rating will do. */
export function ratingLabel(rating?: number) {
  if (rating === 3.5) return Translator.t('searchFilter.googlemapRating.upper3_5');
  return rating === 4 ? Translator.t('searchFilter.googlemapRating.upper4') : undefined;
}

/** A prefecture as a whole. */
export const allAreasLabel = (name: string) => Translator.t('general.term.allArea', { name });

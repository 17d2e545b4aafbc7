/*
 * Gives the English labels for searching by genre and area and for the user's main city.
 */
import type { Messages } from '@/i18n/messages';

export const genreSearch: Messages['genreSearch'] = {
  searchByGenreAndArea: 'Search by genre and area',
  yourMainArea: 'Your main city',
};

/*
 * Traditional Chinese labels for searching spots by genre and area.
 */
import type { Messages } from '@/i18n/messages';

export const genreSearch: Messages['genreSearch'] = {
  searchByGenreAndArea: '依類別和地區尋找',
  yourMainArea: '你的常去地區',
};

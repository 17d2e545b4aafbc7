/*
 * Korean labels for searching by category and area.
 */
import type { Messages } from '@/i18n/messages';

export const genreSearch: Messages['genreSearch'] = {
  searchByGenreAndArea: '카테고리·지역으로 찾기',
  yourMainArea: '나의 주 활동 지역',
};

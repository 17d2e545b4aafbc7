import type { Messages } from '@/i18n/messages';

export const genreSearch: Messages['genreSearch'] = {
  searchByGenreAndArea: '按类别和地区查找',
  yourMainArea: '你的常去地区',
};

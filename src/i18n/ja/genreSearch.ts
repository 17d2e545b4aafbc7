/**
 * Japanese labels for searching by genre and area, including the user's main area.
 */
export const genreSearch = {
  searchByGenreAndArea: 'ジャンル・エリアで調べる',
  yourMainArea: 'あなたのメインエリア',
};

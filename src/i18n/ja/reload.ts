/**
 * Japanese texts for a failed load, offering a reload or a new login.
 */
export const reload = {
  loadFailed: 'うまく読み込めませんでした',
  soryMessage: 'ご不便をおかけし、\n誠に申し訳ございません。\nもう一度読み込みをお試しください。',
  retry: '再読み込み',
  reLogin: 'ログインし直す',
  reloadError: '読み込みに失敗しました',
};

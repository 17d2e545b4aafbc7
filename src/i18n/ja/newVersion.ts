/**
 * Japanese prompt to install a new version now or later.
 */
export const newVersion = {
  later: 'あとで',
  thankYou: 'いつもご利用ありがとうございます。\nさらに使いやすく改良しました。\n最新版PILVOをお試しください。',
  title: '最新バージョンのお知らせ',
  update: 'アップデート',
};

/** Names of controls that show only a picture, for screen readers. */
export const a11y = {
  showPassword: 'パスワードを表示',
  clearHistory: '検索履歴をすべて削除',
  searchGuide: '検索の使い方',
  hidePassword: 'パスワードを隠す',
  previousPhoto: '前の写真',
  nextPhoto: '次の写真',
  enlargePhoto: '写真を拡大',
  cover: 'カバー画像 %{number}',
  showInCalendar: 'カレンダーで見る',
  playVideo: '動画を再生',
  loading: '読み込み中',
  nope: '興味なし',
  settings: '設定',
  notices: 'お知らせ',
};

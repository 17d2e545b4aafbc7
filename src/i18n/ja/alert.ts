/**
 * Japanese messages for general failures and for an account switched in another tab.
 */
export const alert = {
  accountChanged: '別のタブのアカウントに切り替わりました',
  accurredError: 'エラーが発生しました',
  failedGetSpot: 'スポット情報の取得に失敗しました',
  networkError: 'ネットワークエラーが発生しました',
};

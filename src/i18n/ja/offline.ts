/**
 * Japanese texts for a lost connection, with a retry label.
 */
export const offline = {
  noConnectedNetwork: 'ネットワークに接続されていません',
  noNetworkConnection: 'ネットワーク接続がありません',
  retry: '再試行',
  tryAgain: 'インターネット接続を確認して、\nもう一度お試しください。',
};

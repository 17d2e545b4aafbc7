/**
 * Japanese warning that changing to ✕ irreversibly deletes the spot and its review.
 */
export const igspot = {
  action: {
    confirmNothing: '✕に変更すると、このスポットは書いたレビューごと削除され、元に戻せません。よろしいですか？',
    changeNothing: '✕に変更する',
  },
};

/**
 * Japanese notices for profiles limited to friends or kept private.
 */
export const web = {
  users: {
    onlyFriends: '友だちにのみ公開しています',
    privateAccount: '非公開のアカウントです',
  },
};

/*
 * Traditional Chinese notices for profiles that are private or open to friends only.
 */
import type { Messages } from '@/i18n/messages';

export const web: Messages['web'] = {
  users: {
    onlyFriends: '這個帳號只對好友公開',
    privateAccount: '這是不公開帳號',
  },
};

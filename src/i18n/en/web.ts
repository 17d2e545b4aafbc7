/*
 * English notices for profiles limited to friends or kept private.
 */
import type { Messages } from '@/i18n/messages';

export const web: Messages['web'] = {
  users: {
    onlyFriends: 'Friend-restricted account',
    privateAccount: 'This is a private account',
  },
};

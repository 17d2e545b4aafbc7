import type { Messages } from '@/i18n/messages';

export const web: Messages['web'] = {
  users: {
    onlyFriends: '该账号仅对好友公开',
    privateAccount: '该账号为私密账号',
  },
};

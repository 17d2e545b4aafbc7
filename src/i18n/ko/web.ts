import type { Messages } from '@/i18n/messages';

export const web: Messages['web'] = {
  users: {
    onlyFriends: '친구에게만 공개된 계정이에요',
    privateAccount: '비공개 계정이에요',
  },
};

import type { Messages } from '@/i18n/messages';

export const igspot: Messages['igspot'] = {
  action: {
    confirmNothing: '改为✕后，该地点会连同你写过的点评一起删除，且无法恢复。确定吗？',
    changeNothing: '改为✕',
  },
};

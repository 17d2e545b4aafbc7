import type { Routes } from '@/navigation/routes/route';

export type ShareParams = {
  'app/share/main': { tab?: 'following' | 'find' | 'follower' } | undefined;
  'app/share/invitation': undefined;
  'app/share/auto-matching': undefined;
  'app/share/follow-request': undefined;
};

export const shareRoutes: Routes<ShareParams> = {
  'app/share/main': {},
  'app/share/invitation': {},
  'app/share/auto-matching': {},
  'app/share/follow-request': {},
};

/*
 * Defines the screens for following and inviting other users. The main one can be opened on a
 * given tab; both the parameter object and its `tab` may be missing, so the screen needs a tab to
 * fall back on. The others take no parameters.
 */
import type { Routes } from '@/navigation/routes/route';

export type ShareParams = {
  'app/share/main': { tab?: 'following' | 'find' | 'follower' } | undefined;
  'app/share/invitation': undefined;
  'app/share/auto-matching': undefined;
  'app/share/follow-request': undefined;
};

export const shareRoutes: Routes<ShareParams> = {
  'app/share/main': { load: async () => (await import('@/screens/share/ShareTop/ShareTop')).ShareTop },
  'app/share/invitation': {
    load: async () => (await import('@/screens/share/ShareInvitation/ShareInvitation')).ShareInvitation,
  },
  'app/share/auto-matching': {
    load: async () => (await import('@/screens/share/Matching/MatchingScreen')).MatchingScreen,
  },
  'app/share/follow-request': {
    load: async () => (await import('@/screens/share/FollowRequestList/FollowRequestList')).FollowRequestList,
  },
};

import type { Routes } from '@/navigation/routes/route';

/** The guide for beginners, in the variant that fits where it was opened. */
export type BeginnerGuideParams = { type: 'auth' | 'search' | 'setting' };

export type AuthParams = {
  'auth/main': undefined;
  'auth/signin': undefined;
  'auth/signup/email': undefined;
  'auth/signup': undefined;
  'auth/forgot-password': undefined;
  'auth/confirm': undefined;
  'auth/beginner': BeginnerGuideParams;
  'app/search/beginner': BeginnerGuideParams;
  'app/settings/beginner': BeginnerGuideParams;
  'attrs/initialize': undefined;
  'reload/main': undefined;
};

export const authRoutes: Routes<AuthParams> = {
  'auth/main': { load: async () => (await import('@/screens/auth/AuthMain/AuthMain')).AuthMain },
  'auth/signin': {},
  'auth/signup/email': {},
  'auth/signup': {},
  'auth/forgot-password': {},
  'auth/confirm': {},
  'auth/beginner': {},
  'app/search/beginner': {},
  'app/settings/beginner': {},
  'attrs/initialize': {},
  'reload/main': {},
};

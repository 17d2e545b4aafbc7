/*
 * Declares the screens for signing in, the beginner guide, the first attributes and the reload
 * page, pairing each name with its params and its loader. Imports inside the loaders keep a
 * screen's code from being fetched until its loader runs.
 */
import type { Routes } from '@/navigation/routes/route';

/** The guide for beginners, in the variant that fits where it was opened. */
export type BeginnerGuideParams = { type: 'auth' | 'search' | 'setting' };

/**
 * Undefined marks a screen that takes no params; the guide's three names must each be given a
 * type.
 */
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

/**
 * The type ties the table to the names above, so the two have to change together.
 */
export const authRoutes: Routes<AuthParams> = {
  'auth/main': { load: async () => (await import('@/screens/auth/AuthMain/AuthMain')).AuthMain },
  'auth/signin': { load: async () => (await import('@/screens/auth/SignIn/SignIn')).SignIn },
  'auth/signup/email': { load: async () => (await import('@/screens/auth/EmailSignUp/EmailSignUp')).EmailSignUp },
  'auth/signup': { load: async () => (await import('@/screens/auth/SignUp/SignUp')).SignUp },
  'auth/forgot-password': {
    // The loader hands over the component itself, not the module, because lazyScreen expects a
    // promise of a component.
    load: async () => (await import('@/screens/auth/ForgotPassword/ForgotPassword')).ForgotPassword,
  },
  'auth/confirm': { load: async () => (await import('@/screens/auth/Confirm/Confirm')).Confirm },
  'auth/beginner': { load: async () => (await import('@/screens/auth/BeginnerModal/BeginnerModal')).BeginnerModal },
  'app/search/beginner': {
    // The same component under another name, so that a different stack can list it; the module
    // itself is evaluated only once.
    load: async () => (await import('@/screens/auth/BeginnerModal/BeginnerModal')).BeginnerModal,
  },
  'app/settings/beginner': {
    load: async () => (await import('@/screens/auth/BeginnerModal/BeginnerModal')).BeginnerModal,
  },
  'attrs/initialize': {
    load: async () => (await import('@/screens/auth/AttrInitialize/AttrInitialize')).AttrInitialize,
  },
  'reload/main': { load: async () => (await import('@/screens/auth/Reload/Reload')).Reload },
};

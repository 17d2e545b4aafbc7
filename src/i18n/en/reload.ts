/*
 * Words the apology for a failed load and offers two ways on, loading again or logging in again.
 */
import type { Messages } from '@/i18n/messages';

export const reload: Messages['reload'] = {
  loadFailed: 'Failed to load properly',
  soryMessage: 'We apologize for the inconvenience.\nWe are truly sorry.\nPlease try loading again.',
  retry: 'Reload',
  reLogin: 'Log in again',
  reloadError: 'Failed to load',
};

import { logEvent } from '@/platform/analytics';
import { signInWithProvider } from '@/platform/identity/client';
import { changeIdentityConfig } from '@/platform/identity/configuration';
import type { OneAtATime } from '@/utils/useOneAtATime';

/** Signing in through another service, which registers new users too. `run` is the screen's guard against presses. */
export const useSocialSignIn = (run: OneAtATime) => {
  const signInWith = (provider: Parameters<typeof signInWithProvider>[0], event: string) => () =>
    run(async () => {
      logEvent(event);
      try {
        await changeIdentityConfig('sns');
        await signInWithProvider(provider);
      } catch {
        // Usually the user has closed the provider's page themselves, which needs no banner.
      }
    });
  return {
    onPressApple: signInWith('Apple', 'click_apple_auth'),
    onPressGoogle: signInWith('Google', 'click_google_auth'),
    onPressFacebook: signInWith('Facebook', 'click_facebook_auth'),
  };
};

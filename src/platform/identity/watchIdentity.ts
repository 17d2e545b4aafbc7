import { followStoredSignIn, Hub, identityErrorName, signOut } from '@/platform/identity/client';
import { onStoredElsewhere } from '@/platform/identity/configuration';
import { onSignInChanged } from '@/platform/identity/tokens';

/** The identity service's answers to a renewal after which Amplify drops the tokens. A network failure is not one. */
const REFUSAL = /^(NotAuthorized|TokenRevoked|UserNotFound|PasswordResetRequired|UserNotConfirmed|RefreshTokenReuse)/;

/**
 * Amplify tells only of the sign-ins and sign-outs that the app asks for. This tells of the others on the same channel:
 * a renewal that was refused, and a sign-in that another tab of the browser has ended or replaced. Gives the function
 * that ends it.
 */
export function watchIdentity(): () => void {
  const ends = [
    onStoredElsewhere(followStoredSignIn),
    // A request can come before the browser has told of the change.
    onSignInChanged(followStoredSignIn),
    Hub.listen('auth', ({ payload }) => {
      const isRefused =
        payload.event === 'tokenRefresh_failure' && REFUSAL.test(identityErrorName(payload.data?.error));
      if (isRefused) signOut().catch(() => undefined);
    }),
  ];
  return () => ends.forEach((end) => end());
}

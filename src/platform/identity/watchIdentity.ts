import { changeShownUser, getCurrentUser, Hub, identityErrorName, signOut } from '@/platform/identity/client';
import { authConfigure } from '@/platform/identity/configuration';
import { getShownUserId, onSignInChanged } from '@/platform/identity/tokens';

/** The identity service's answers to a renewal after which Amplify drops the tokens. A network failure is not one. */
const REFUSAL = /^(NotAuthorized|TokenRevoked|UserNotFound|PasswordResetRequired|UserNotConfirmed|RefreshTokenReuse)/;

/**
 * Amplify tells only of the sign-ins and sign-outs that the app asks for. This tells of the others on the same channel:
 * a renewal that was refused, and a sign-in that another tab of the browser has ended or replaced. Gives the function
 * that ends it.
 */
export function watchIdentity(): () => void {
  const leave = () => signOut().catch(() => undefined);

  /** The token may have been read just before the app's own sign-in or sign-out, so this asks once more. */
  const lookAgain = async () => {
    try {
      // Another tab may have used the other pool.
      await authConfigure();
      const user = await getCurrentUser();
      if (getShownUserId() && user.userId !== getShownUserId()) changeShownUser(user);
    } catch (error) {
      if (getShownUserId() && identityErrorName(error) === 'UserUnAuthenticatedException') await leave();
    }
  };

  const stopWatching = onSignInChanged(lookAgain);
  const stopListening = Hub.listen('auth', ({ payload }) => {
    if (payload.event === 'tokenRefresh_failure' && REFUSAL.test(identityErrorName(payload.data?.error))) leave();
  });
  return () => {
    stopWatching();
    stopListening();
  };
}

import { decodeJWT, fetchAuthSession } from 'aws-amplify/auth';
import { Hub } from 'aws-amplify/utils';

/**
 * Whom this window shows, from their first token on. The tabs of a browser share the stored sign-in, so another one may
 * have ended or replaced it since.
 */
let shownUserId: string | undefined;

Hub.listen('auth', ({ payload }) => {
  if (payload.event === 'signedIn') shownUserId = payload.data.userId;
  if (payload.event === 'signedOut') shownUserId = undefined;
});

export const getShownUserId = () => shownUserId;

const listeners = new Set<() => Promise<void>>();

/** Tells when the stored sign-in is no longer that of the user whom this window shows. Gives the function that ends it. */
export function onSignInChanged(listener: () => Promise<void>): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Nothing may be done in the name of a user whom this window doesn't show. */
export class OtherUserError extends Error {
  override name = 'OtherUserError';
}

interface TokenOptions {
  forceRefresh?: boolean;
  /** A token that was refused. Whoever has signed in since gets none for the request that it was sent with. */
  insteadOf?: string;
}

/** The ID token of whoever is signed in. It is renewed when its time has run out by this device's clock, or by force. */
export async function fetchIdToken({ forceRefresh, insteadOf }: TokenOptions = {}): Promise<string | undefined> {
  const askedBy = insteadOf ? decodeJWT(insteadOf).payload.sub : shownUserId;
  const { tokens } = await fetchAuthSession({ forceRefresh });
  const userId = tokens?.idToken?.payload.sub;
  shownUserId ??= userId;
  // Waited for, so that the session which the request belongs to ends first, and nobody is told of its failure.
  if (userId !== shownUserId) await Promise.all([...listeners].map((listener) => listener()));
  if (userId && askedBy && userId !== askedBy) throw new OtherUserError('Somebody else has signed in');
  return tokens?.idToken?.toString();
}

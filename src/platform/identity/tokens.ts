import { fetchAuthSession } from 'aws-amplify/auth';

type Listener = (userId?: string) => void;
const listeners = new Set<Listener>();

/** Tells whose token was found, if any, each time that one is asked for. Gives the function that ends it. */
export function onTokenRead(listener: Listener): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** The ID token of whoever is signed in. It is renewed when its time has run out by this device's clock, or by force. */
export async function fetchIdToken(options?: { forceRefresh?: boolean }): Promise<string | undefined> {
  const { tokens } = await fetchAuthSession(options);
  listeners.forEach((listener) => listener(tokens?.idToken?.payload?.sub));
  return tokens?.idToken?.toString();
}

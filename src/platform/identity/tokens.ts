import { fetchAuthSession } from 'aws-amplify/auth';

/** The ID token of whoever is signed in. It is renewed when its time has run out by this device's clock, or by force. */
export async function fetchIdToken(options?: { forceRefresh?: boolean }): Promise<string | undefined> {
  const { tokens } = await fetchAuthSession(options);
  return tokens?.idToken?.toString();
}

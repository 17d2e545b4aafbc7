import { type AuthSession, type AuthUser, fetchAuthSession } from 'aws-amplify/auth';
import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { COGNITO_ORIGIN_CONFIG } from '@/platform/config';
import { findSignedInUser, Hub } from '@/platform/identity/client';

interface AuthState {
  authUser: AuthUser | null;
  authSession: AuthSession | null;
  /** Only of people who sign in by e-mail. */
  authUserEmail: string | null;
  /** Gives the session, or null where it couldn't be had. */
  refresh: (forceRefresh?: boolean) => Promise<AuthSession | null>;
}

const AuthContext = createContext<AuthState>({
  authUser: null,
  authSession: null,
  authUserEmail: null,
  refresh: async () => null,
});

export const useAuth = () => useContext(AuthContext);

/** Tells the screens who is signed in. */
export function AuthProvider({ children }: { children: ReactNode }) {
  const [authUser, setAuthUser] = useState<AuthUser | null>(null);
  const [authSession, setAuthSession] = useState<AuthSession | null>(null);
  /** Counts what changes the state, so that a refresh can tell that a sign-out or a newer refresh has overtaken it. */
  const latest = useRef(0);

  const refresh = async (forceRefresh = false) => {
    const mine = ++latest.current;
    const user = await findSignedInUser();
    if (mine === latest.current) setAuthUser(user);
    const session = await fetchAuthSession({ forceRefresh }).catch(() => null);
    if (mine === latest.current) setAuthSession(session);
    return session;
  };

  useEffect(() => {
    refresh();
    return Hub.listen('auth', ({ payload: { event } }) => {
      if (event === 'signedIn') refresh();
      if (event === 'signedOut') {
        latest.current++;
        setAuthUser(null);
        setAuthSession(null);
      }
    });
  }, []);

  const claims = authSession?.tokens?.idToken?.payload;
  const isEmailUser = claims?.aud === COGNITO_ORIGIN_CONFIG.Auth.Cognito.userPoolClientId;
  const authUserEmail = (isEmailUser && (claims?.email as string)) || null;

  return <AuthContext value={{ authUser, authSession, authUserEmail, refresh }}>{children}</AuthContext>;
}

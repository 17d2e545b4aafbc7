import { useEffect, useState } from 'react';
import { useAuth } from '@/platform/identity/AuthProvider';
import { useAppSelector } from '@/store/hooks';

export type RootRoute = 'auth' | 'reload' | 'attrs' | 'app';

const RECORD_TIMEOUT = 4000;

/** The part of the app that the user belongs in; nothing while a signed-in user's record is on its way. */
export function useRootRoute(): RootRoute | undefined {
  const { authUser } = useAuth();
  const { user, initialized } = useAppSelector((state) => state.user);
  const isCompleteAllowLocation = useAppSelector(({ appParam }) => appParam.isCompleteAllowLocation);
  const [rootRoute, setRootRoute] = useState<RootRoute>();

  useEffect(() => {
    if (!authUser) return setRootRoute('auth');
    if (initialized) return setRootRoute(user.registerd_property && isCompleteAllowLocation ? 'app' : 'attrs');
    const timer = setTimeout(() => setRootRoute('reload'), RECORD_TIMEOUT);
    return () => clearTimeout(timer);
  }, [authUser, user, initialized, isCompleteAllowLocation]);

  // Never "auth" for somebody who is signed in: they would be asked to sign in again.
  return authUser && rootRoute === 'auth' ? undefined : rootRoute;
}

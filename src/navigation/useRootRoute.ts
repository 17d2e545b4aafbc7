import { useEffect, useState } from 'react';
import { useAuth } from '@/platform/identity/AuthProvider';
import { useAppSelector } from '@/store/hooks';

export type RootRoute = 'auth' | 'reload' | 'attrs' | 'app';

const RECORD_TIMEOUT = 4000;

/**
 * The part of the app that the user belongs in; nothing while a signed-in user's record is on its way. A logout takes the
 * record first, and the screens at once with it: they would load everything anew for the next session.
 */
export function useRootRoute(): RootRoute | undefined {
  const { authUser } = useAuth();
  const { user, initialized } = useAppSelector((state) => state.user);
  const isCompleteAllowLocation = useAppSelector(({ appParam }) => appParam.isCompleteAllowLocation);
  const [isLate, setIsLate] = useState(false);

  const isAwaited = !!authUser && !initialized;
  useEffect(() => {
    if (!isAwaited) return setIsLate(false);
    const timer = setTimeout(() => setIsLate(true), RECORD_TIMEOUT);
    return () => clearTimeout(timer);
  }, [isAwaited]);

  if (!authUser) return 'auth';
  if (isAwaited) return isLate ? 'reload' : undefined;
  return user.registerd_property && isCompleteAllowLocation ? 'app' : 'attrs';
}

import { useAuth } from '@/platform/identity/AuthProvider';
import { useAppSelector } from '@/store/hooks';
import { useHasLasted } from '@/utils/useHasLasted';

export type RootRoute = 'auth' | 'reload' | 'attrs' | 'app';

/** In ms. No limit for the record: while its load runs, the loading screen stands in place of what is chosen here. */
const RECORD_TIMEOUT = 4000;

/**
 * The part of the app that the user belongs in; nothing while a signed-in user's record is on its way. A logout takes the
 * record first, and the screens at once with it: they would load everything anew for the next session.
 */
export function useRootRoute(): RootRoute | undefined {
  const { authUser } = useAuth();
  const { user, initialized } = useAppSelector((state) => state.user);
  const isCompleteAllowLocation = useAppSelector(({ appParam }) => appParam.isCompleteAllowLocation);
  const isAwaited = !!authUser && !initialized;
  const isLate = useHasLasted(isAwaited, RECORD_TIMEOUT);

  if (!authUser) return 'auth';
  if (isAwaited) return isLate ? 'reload' : undefined;
  return user.registerd_property && isCompleteAllowLocation ? 'app' : 'attrs';
}

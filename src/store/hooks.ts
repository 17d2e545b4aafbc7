import { useMemo, useSyncExternalStore } from 'react';
import { useSelector, useStore } from 'react-redux';
import { currentSession, dispatchDuring } from '@/store/requests';
import type { RootState } from '@/store/rootReducer';
import type { AppDispatch } from '@/store/store';

/**
 * A screen's dispatch, which ends with the session that the screen was drawn in. An open question, a photo picker or a timer
 * can outlast it, and would otherwise act for the next user.
 */
export function useAppDispatch(): AppDispatch {
  const { dispatch, subscribe } = useStore<RootState>();
  const session = useSyncExternalStore(subscribe, currentSession);
  // Not left to the compiler, which tests do without: effects run anew for another dispatch.
  return useMemo(() => dispatchDuring(session, dispatch), [session, dispatch]);
}

export const useAppSelector = useSelector.withTypes<RootState>();

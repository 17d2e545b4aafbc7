import { useEffect, useState } from 'react';
import { useAppDispatch } from '@/store/hooks';
import { fetchUser } from '@/store/user/thunks';

/** Fetches the user's record into the store, and tells how that went. */
export function useFetchUser(userId: number) {
  const dispatch = useAppDispatch();
  const [answer, setAnswer] = useState<{ userId: number; error?: string }>();

  useEffect(() => {
    let isWanted = true;
    void dispatch(fetchUser(userId)).then(([, failure]) => {
      if (isWanted) setAnswer({ userId, error: failure?.detail });
    });
    return () => {
      isWanted = false;
      setAnswer(undefined);
    };
  }, [dispatch, userId]);

  const own = answer?.userId === userId ? answer : undefined;
  return { isFetched: !!own && !own.error, error: own?.error };
}

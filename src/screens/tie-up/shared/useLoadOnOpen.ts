import { useEffect } from 'react';

import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/store';

/** Loads once each time a page opens. Until then, and after a failure, the page shows what it showed last. */
export function useLoadOnOpen(load: () => AppThunk<Promise<boolean>>, onFailure?: () => void) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    void dispatch(load()).then((isLoaded) => isLoaded || onFailure?.());
  }, [dispatch, load, onFailure]);
}

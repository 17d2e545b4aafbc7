import { useEffect } from 'react';

/** Has the browser ask before its page, and what was typed with it, is closed, reloaded or left by "back". */
export const usePageGuard = (isUnsaved: boolean) =>
  useEffect(() => {
    if (!isUnsaved) return;
    const ask = (event: BeforeUnloadEvent) => event.preventDefault();
    addEventListener('beforeunload', ask);
    return () => removeEventListener('beforeunload', ask);
  }, [isUnsaved]);

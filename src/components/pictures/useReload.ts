import { useEffect, useEffectEvent, useState } from 'react';
import { tryAgain } from '@/platform/tryAgain';

/** Calls `reload` now and then while a picture's present source couldn't be loaded, as its two events tell. */
export function useReload(source: string | number | undefined, reload: () => void) {
  const [failed, setFailed] = useState<typeof source>();
  const isMissing = !!source && failed === source;
  const onDue = useEffectEvent(reload);
  useEffect(() => (isMissing ? tryAgain(() => onDue()) : undefined), [isMissing]);
  return { onLoad: () => setFailed(undefined), onError: () => setFailed(source) };
}

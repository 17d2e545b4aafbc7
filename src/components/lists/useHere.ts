import { useEffect, useEffectEvent, useState } from 'react';
import { whenFound } from '@/platform/location';
import type { Coordinates } from '@/utils/coordinates';
import { useReturnToForeground } from '@/utils/useReturnToForeground';

/**
 * Where the user is, for the distances in a list. They may have walked since, or have allowed it only when the search
 * asked them: it is looked up with each request and its answer, and on the return to the app.
 */
export function useHere(isLoading: boolean) {
  const [here, setHere] = useState<Coordinates>();
  useLocating(isLoading, () => whenFound().then((found) => found && setHere(found)));
  return here;
}

/** The same for a list whose slice holds the position: `locate` looks it up. */
export function useLocating(isLoading: boolean, locate: () => unknown) {
  const look = useEffectEvent(() => void locate());
  useEffect(() => look(), [isLoading]);
  useReturnToForeground(locate);
}

import { useEffect, useEffectEvent } from 'react';
import type { Outcome } from '@/store/plan/requests';

/** Loads what a screen opens with, and tells how that went unless the screen has closed or shows another record by then. */
export function useFirstLoad(id: number, load: () => Promise<Outcome>, onLoaded: (outcome: Outcome) => void) {
  const start = useEffectEvent(load);
  const end = useEffectEvent(onLoaded);
  useEffect(() => {
    let isOpen = true;
    start().then((outcome) => isOpen && end(outcome));
    return () => {
      isOpen = false;
    };
  }, [id]);
}

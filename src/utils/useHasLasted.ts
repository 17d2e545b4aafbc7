import { useEffect, useState } from 'react';

/** Whether `isSo` has held for `time` ms without a break. */
export function useHasLasted(isSo: boolean, time: number): boolean {
  const [hasLasted, setLasted] = useState(false);
  useEffect(() => {
    if (!isSo) return;
    const timer = setTimeout(() => setLasted(true), time);
    return () => {
      clearTimeout(timer);
      setLasted(false);
    };
  }, [isSo, time]);
  return isSo && hasLasted;
}

import { useEffect, useRef } from 'react';

/** Gives a function that tells, after waiting, whether the screen still exists; another one may lie over it. */
export function useIsOpen() {
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return () => isOpen.current;
}

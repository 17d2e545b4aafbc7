import { useEffect, useRef } from 'react';

/** Timers by name: starting one again restarts its wait, and none outlives the component. */
export function useTimers<Name extends string>() {
  const running = useRef(new Map<Name, ReturnType<typeof setTimeout>>());

  useEffect(() => {
    const timers = running.current;
    return () => timers.forEach(clearTimeout);
  }, []);

  const start = (name: Name, wait: number, action: () => void) => {
    clearTimeout(running.current.get(name));
    running.current.set(name, setTimeout(action, wait));
  };
  return { start };
}

import { useRef } from 'react';

/**
 * For presses that send something: gives a function that runs such a task, and drops every further one until it has
 * ended, however it ends.
 */
export const useOneAtATime = () => {
  const running = useRef(false);
  return async (task: () => Promise<unknown>) => {
    if (running.current) return;
    running.current = true;
    try {
      await task();
    } finally {
      running.current = false;
    }
  };
};

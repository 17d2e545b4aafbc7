import { useEffect, useEffectEvent, useState } from 'react';

/** Asks once, when the component mounts. Undefined until the answer is there, and for good after a failure. */
export function useAnswer<T>(ask: () => Promise<T>) {
  const [answer, setAnswer] = useState<T>();
  const askOnce = useEffectEvent(ask);
  useEffect(() => {
    askOnce().then(setAnswer, () => {});
  }, []);
  return answer;
}

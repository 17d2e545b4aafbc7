import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * Calls `onPause` once `text` has stayed the same for `wait` ms, and never after the component is gone. The text that
 * it starts with counts only with `atFirst`.
 */
export const useAfterTyping = (
  text: string,
  wait: number,
  onPause: (text: string) => void,
  { atFirst = false } = {},
) => {
  const untouched = useRef(atFirst ? undefined : text);
  const pause = useEffectEvent(() => onPause(text));

  useEffect(() => {
    if (text === untouched.current) return;
    untouched.current = undefined;
    const timer = setTimeout(() => pause(), wait);
    return () => clearTimeout(timer);
  }, [text, wait]);
};

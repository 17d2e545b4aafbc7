import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useReturnToForeground } from '@/utils/useReturnToForeground';

/**
 * Calls back whenever the screen comes into view again, also with the app: others may have changed meanwhile what it shows.
 * With `part`, such as the tab that is open, also when another part does. What has just been opened is new.
 */
export function useReturnToView(callback: () => void, part = 'screen') {
  const isFocused = useIsFocused();
  const inView = isFocused ? part : undefined;
  const lastInView = useRef(inView);

  useReturnToForeground(() => isFocused && callback());
  const onReturn = useEffectEvent(callback);
  useEffect(() => {
    if (inView && inView !== lastInView.current) onReturn();
    lastInView.current = inView;
  }, [inView]);
}

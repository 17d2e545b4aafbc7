import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useHasLasted } from '@/utils/useHasLasted';

/**
 * For a tab that is mounted before anybody opens it, as iOS does at the start: drawing it then would hold up the first
 * card. It `isAwake` once it `wasSeen`, or `wait` ms after it was mounted.
 */
export function useTabWake(wait: number) {
  const isFocused = useIsFocused();
  const [wasSeen, setSeen] = useState(isFocused);
  if (isFocused && !wasSeen) setSeen(true);

  const hasWaited = useHasLasted(true, wait);
  return { wasSeen, isAwake: wasSeen || hasWaited };
}

import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { showErrorBanner } from '@/utils/AlertHelper';

/** Follows a map's searches. A failure is told only on a map without markers, which would pass for an empty place. */
export function useMapSearch(hasMarkers: boolean) {
  const isShown = useIsFocused();
  const newest = useRef<Promise<boolean>>(undefined);
  const [outcome, setOutcome] = useState<{ isLoaded: boolean }>();

  const tellFailure = useEffectEvent(() => {
    if (isShown && !hasMarkers) showErrorBanner();
  });
  useEffect(() => {
    if (outcome?.isLoaded === false) tellFailure();
  }, [outcome]);

  return {
    isAnswered: !!outcome?.isLoaded,
    async follow(search: Promise<boolean>) {
      newest.current = search;
      const isLoaded = await search;
      if (newest.current === search) setOutcome({ isLoaded });
    },
  };
}

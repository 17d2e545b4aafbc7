import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsInView } from '@/components/lists/tabContext';

/**
 * Has a list begin at its top whenever it shows something else: `contents` change with that, and are undefined until it is
 * there. Out of view a browser doesn't scroll a list, Android leaves one that becomes shorter beyond its end, and
 * react-native-collapsible-tab-view puts one back where it was: so that waits.
 */
export function useTopOfNewList(contents: string | number | undefined, scrollToTop: () => void) {
  const shown = useRef(contents);
  const isInView = useIsInView();
  const scroll = useEffectEvent(scrollToTop);
  useEffect(() => {
    if (contents === undefined) shown.current = undefined;
    if (!isInView || shown.current === contents) return;
    shown.current = contents;
    scroll();
    // Of two scrolls in one frame a browser tells only the first, so the tab view may have put the list back again.
    const timer = setTimeout(scroll, 50);
    return () => clearTimeout(timer);
  }, [contents, isInView]);
}

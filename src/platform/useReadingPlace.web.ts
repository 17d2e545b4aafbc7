import { useEffect, useRef } from 'react';
import type * as phone from '@/platform/useReadingPlace';

/** Most browsers hold the row that one is reading while others come in before it; Safari does from version 27 on. */
const isHeld = CSS.supports('overflow-anchor', 'auto');

const endOf = (row: HTMLElement) => row.offsetTop + row.offsetHeight;

export const useReadingPlace: typeof phone.useReadingPlace = (list, listKey) => {
  const isCovered = useRef(false);
  useEffect(() => {
    if (!list.current) return;
    const scroller = list.current.getScrollableNode() as HTMLElement;
    const rows = scroller.firstElementChild!;
    let row: HTMLElement | undefined;
    let end = 0;
    const hold = () => {
      // Under another page no row has a place.
      if (scroller.offsetHeight === 0) return;
      // Without content it is the room for rows that are not drawn, and changes with them.
      const moved = row?.isConnected && row.firstChild ? endOf(row) - end : 0;
      // At the newest row one stays with the newest.
      if (moved && (isCovered.current || !isHeld) && scroller.scrollTop > 0) scroller.scrollTop += moved;
      isCovered.current = false;
      row = ([...rows.children] as HTMLElement[]).find((one) => endOf(one) > scroller.scrollTop);
      end = row ? endOf(row) : 0;
    };
    const observer = new ResizeObserver(hold);
    observer.observe(rows);
    // No browser holds a row under another page. Of the return `hold` hears first, and so still finds the list covered.
    const cover = new IntersectionObserver(() => (isCovered.current = scroller.offsetHeight === 0));
    cover.observe(scroller);
    // It comes before the observer's turn, and rows may have moved by then.
    scroller.addEventListener('scroll', hold);
    return () => {
      observer.disconnect();
      cover.disconnect();
      scroller.removeEventListener('scroll', hold);
    };
  }, [list, listKey]);

  // Holding a row would end a smooth scroll half-way.
  return () => list.current?.scrollToOffset({ offset: 0, animated: isHeld && !isCovered.current });
};

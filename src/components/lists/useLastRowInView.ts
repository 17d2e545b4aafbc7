import { useLayoutEffect, useRef, useState } from 'react';
import type { ListViewToken } from 'react-native';

/**
 * Gives a FlatList's `onViewableItemsChanged`, as a net under its `onEndReached`. FlatList looks for its end only at a
 * scroll or a change of size, and only once its window holds the last row. It moves that window later, by a timer: who
 * is at the end before then stays there unnoticed. What is in view it works out after each move of the window too.
 */
export function useLastRowInView(rowCount: number, onInView: () => void) {
  const latest = useRef({ rowCount, onInView });
  useLayoutEffect(() => {
    latest.current = { rowCount, onInView };
  });
  // FlatList throws if the function changes.
  const [onChange] = useState(() => ({ changed }: { changed: ListViewToken[] }) => {
    const { rowCount, onInView } = latest.current;
    if (changed.some(({ index, isViewable }) => isViewable && index === rowCount - 1)) onInView();
  });
  return onChange;
}

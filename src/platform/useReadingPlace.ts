import type { RefObject } from 'react';
import type { FlatList } from 'react-native';

type List = Pick<FlatList, 'scrollToOffset' | 'getScrollableNode'>;

/**
 * For an inverted list with `maintainVisibleContentPosition`, which phones do by themselves. Gives the way back to the
 * newest row. A list with another `listKey` is another one.
 */
export const useReadingPlace = (list: RefObject<List | null>, _listKey: number) => () =>
  list.current?.scrollToOffset({ offset: 0 });

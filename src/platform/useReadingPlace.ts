import type { RefObject } from 'react';
import type { FlatList } from 'react-native';
import { isAndroid } from '@/platform/device';

type List = Pick<FlatList, 'scrollToOffset' | 'getScrollableNode'>;

/**
 * Holds the row that one is reading while newer ones come in below it. Phones do so by themselves, in an inverted list with
 * `maintainVisibleContentPosition`. Gives the way back to the newest row. `listKey` is the list's `key`.
 */
export const useReadingPlace = (list: RefObject<List | null>, _listKey: number) => () =>
  // Android scrolls before it draws the row just sent, and holding a row ends a smooth scroll.
  list.current?.scrollToOffset({ offset: 0, animated: !isAndroid });

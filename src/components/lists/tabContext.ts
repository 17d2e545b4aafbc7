import { useIsFocused } from '@react-navigation/native';
import { createContext, useContext } from 'react';
import type { Tabs } from 'react-native-collapsible-tab-view';

/** What a `TabFrame` tells each of its pages. The list comes this way so that other lists don't load the tab view. */
export const TabContext = createContext<{ isShown: boolean; List: typeof Tabs.FlatList } | null>(null);

/** Whether the caller's screen is in front, and of its tabs the one that the caller stands in. */
export function useIsInView() {
  const isFocused = useIsFocused();
  const tab = useContext(TabContext);
  return isFocused && (tab?.isShown ?? true);
}

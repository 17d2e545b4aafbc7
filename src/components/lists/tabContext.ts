import { createContext, useContext } from 'react';
import type { Tabs } from 'react-native-collapsible-tab-view';

/** What a `TabFrame` tells each of its pages. The list comes this way so that other lists don't load the tab view. */
export const TabContext = createContext<{ isShown: boolean; List: typeof Tabs.FlatList } | null>(null);

/** Whether the tab that the caller stands in is the one in view. */
export const useIsTabShown = () => useContext(TabContext)?.isShown ?? true;

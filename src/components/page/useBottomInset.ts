import { createContext, useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Whether the screen stands on the tab bar. Many also open above the tabs, where a way into a tab would close them. */
export const OnTabBar = createContext(false);

/** How much of the screen's foot lies under the home bar or Android's buttons. Not for a modal, which covers the tabs. */
export function useBottomInset() {
  const { bottom } = useSafeAreaInsets();
  return useContext(OnTabBar) ? 0 : bottom;
}

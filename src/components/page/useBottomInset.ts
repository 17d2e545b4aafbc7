import { createContext, useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Whether the screen stands on the tab bar. Many open both there and above the tabs. */
export const OnTabBar = createContext(false);

/** How much of the screen's foot lies under the home bar or Android's buttons. Not for a modal, which covers the tabs. */
export function useBottomInset() {
  const { bottom } = useSafeAreaInsets();
  return useContext(OnTabBar) ? 0 : bottom;
}

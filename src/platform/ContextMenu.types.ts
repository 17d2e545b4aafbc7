import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface MenuEntry {
  id: string;
  title: string;
  /** The name of a system symbol; only iPhones show it. */
  symbol?: string;
  /** The same for Android: the name of a system drawable. */
  drawable?: string;
  destructive?: boolean;
  onPress: () => void;
}

export interface ContextMenuProps {
  /** By a tap the children are the menu's button, and hold none themselves. By a long press they keep their own tap. */
  opensOn: 'tap' | 'longPress';
  title?: string;
  /** Names the button of a menu that opens by a tap, where its children are only a picture. */
  label?: string;
  entries: MenuEntry[];
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

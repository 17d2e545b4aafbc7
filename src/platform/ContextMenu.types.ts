import type { ReactElement, ReactNode } from 'react';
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
  title?: string;
  /** Names the menu's button, where the children are only a picture. */
  label?: string;
  entries: MenuEntry[];
  style?: StyleProp<ViewStyle>;
  /** What is drawn on the menu's button; they hold none themselves. */
  children: ReactNode;
}

export interface LongPressMenuProps {
  entries: MenuEntry[];
  /** What is drawn on the button. */
  children: ReactNode;
  /** Puts the button around what it is given. */
  button: (content: ReactNode) => ReactElement;
}

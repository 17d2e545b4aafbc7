import { MenuView, type MenuComponentProps } from '@react-native-menu/menu';
import { View } from 'react-native';
import type { ContextMenuProps, LongPressMenuProps, MenuEntry } from '@/platform/ContextMenu.types';
import { isIOS } from '@/platform/device';

function toAction({ id, title, symbol, drawable, destructive }: MenuEntry) {
  const image = isIOS ? symbol : drawable;
  // Without a colour of its own an iPhone draws the symbol transparent.
  const icon = image && { image, imageColor: destructive ? '#ff3b30' : '#000000' };
  return { id, title, attributes: { destructive }, ...icon };
}

const Menu = ({ entries, ...props }: Omit<MenuComponentProps, 'actions'> & { entries: MenuEntry[] }) => (
  <MenuView
    themeVariant="light"
    actions={entries.map(toAction)}
    onPressAction={({ nativeEvent }) => entries.find(({ id }) => id === nativeEvent.event)?.onPress()}
    {...props}
  />
);

/** A button that opens the system's menu. */
export const ContextMenu = ({ label, children, ...menu }: ContextMenuProps) => (
  <Menu {...menu}>
    <View accessible accessibilityRole="button" accessibilityLabel={label}>
      {children}
    </View>
  </Menu>
);

/**
 * The system's menu for a button that has a tap of its own. An iPhone's menu lies over its children and keeps touches
 * from them, but not from what is around it: so it goes inside the button.
 */
export const LongPressMenu = ({ entries, button, children }: LongPressMenuProps) =>
  button(
    <Menu shouldOpenOnLongPress entries={entries} style={{ flexGrow: 1 }}>
      {children}
    </Menu>,
  );

import { MenuView } from '@react-native-menu/menu';
import { View } from 'react-native';
import type { ContextMenuProps, MenuEntry } from '@/platform/ContextMenu.types';
import { isIOS } from '@/platform/device';

function toAction({ id, title, symbol, drawable, destructive }: MenuEntry) {
  const image = isIOS ? symbol : drawable;
  // Without a colour of its own an iPhone draws the symbol transparent.
  const icon = image && { image, imageColor: destructive ? '#ff3b30' : '#000000' };
  return { id, title, attributes: { destructive }, ...icon };
}

/** The system's own menu, around what opens it. */
export const ContextMenu = ({ opensOn, title, label, entries, style, children }: ContextMenuProps) => (
  <MenuView
    style={style}
    title={title}
    themeVariant="light"
    shouldOpenOnLongPress={opensOn === 'longPress'}
    actions={entries.map(toAction)}
    onPressAction={({ nativeEvent }) => entries.find(({ id }) => id === nativeEvent.event)?.onPress()}
  >
    {opensOn === 'tap' ? (
      <View accessible accessibilityRole="button" accessibilityLabel={label}>
        {children}
      </View>
    ) : (
      children
    )}
  </MenuView>
);

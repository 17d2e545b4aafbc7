import { MenuView } from '@react-native-menu/menu';
import { View } from 'react-native';
import type { ContextMenuProps } from '@/platform/ContextMenu.types';
import { isIOS } from '@/platform/device';

/** The system's own menu, around what opens it. */
export const ContextMenu = ({ opensOn, title, label, entries, style, children }: ContextMenuProps) => (
  <MenuView
    style={style}
    title={title}
    themeVariant="light"
    shouldOpenOnLongPress={opensOn === 'longPress'}
    actions={entries.map(({ id, title, symbol, destructive }) => ({
      id,
      title,
      attributes: { destructive },
      // Without a colour of its own the symbol is drawn transparent.
      ...(isIOS && symbol && { image: symbol, imageColor: destructive ? '#ff3b30' : '#000000' }),
    }))}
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

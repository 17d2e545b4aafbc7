import type { ReactNode } from 'react';
import { Touchable, type TouchableProps } from '@/components/buttons/Touchable';
import { LongPressMenu } from '@/platform/ContextMenu';
import type { MenuEntry } from '@/platform/ContextMenu.types';
import { isAndroid } from '@/platform/device';

type Props = Omit<TouchableProps, 'children'> & {
  /** Opened by a long press. */
  menu?: MenuEntry[];
  children: ReactNode;
};

export const MenuTouchable = ({ menu, children, ...props }: Props) => {
  if (!menu) return <Touchable {...props}>{children}</Touchable>;
  return (
    <LongPressMenu
      entries={menu}
      button={(content) => (
        // Without a handler, or with one that comes after Android's menu, the press that opened it would end as a tap.
        <Touchable {...props} delayLongPress={isAndroid ? 400 : undefined} onLongPress={() => {}}>
          {content}
        </Touchable>
      )}
    >
      {children}
    </LongPressMenu>
  );
};

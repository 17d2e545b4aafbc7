import type { PropsWithChildren } from 'react';
import { MenuTouchable } from '@/components/buttons/MenuTouchable';
import { Translator } from '@/i18n/Translator';
import { useAppSelector } from '@/store/hooks';
import type { PlanRecord } from '@/store/plan/records';

type Handler = (item: PlanRecord) => void;

type Props = PropsWithChildren<{ item: PlanRecord }> &
  Record<
    'onPress' | 'onPressPin' | 'onPressUnPin' | 'onPressEdit' | 'onPressShare' | 'onPressCopy' | 'onPressDelete',
    Handler
  >;

const actions = {
  pin: { id: 'pin', title: 'general.term.pin', symbol: 'pin.fill' },
  unpin: { id: 'pin', title: 'general.term.unpin', symbol: 'pin' },
  edit: { id: 'edit', title: 'general.btn.edit', symbol: 'pencil', drawable: 'ic_menu_edit' },
  share: { id: 'share', title: 'general.btn.share', symbol: 'arrowshape.turn.up.forward', drawable: 'ic_menu_share' },
  copy: { id: 'copy', title: 'general.btn.duplicate', symbol: 'plus.square.on.square', drawable: 'ic_menu_add' },
  delete: { id: 'delete', title: 'general.btn.delete', symbol: 'trash', drawable: 'ic_menu_delete', destructive: true },
} as const;

export const PlanEditMenuView = ({ item, children, ...on }: Props) => {
  const isOwner = useAppSelector(({ user }) => user.user.id === item.userId);
  const entry = (name: keyof typeof actions, handler: Handler) => ({
    ...actions[name],
    title: Translator.t(actions[name].title),
    onPress: () => handler(item),
  });
  const entries = [
    item.isPinned ? entry('unpin', on.onPressUnPin) : entry('pin', on.onPressPin),
    entry('edit', on.onPressEdit),
    entry('share', on.onPressShare),
    entry('copy', on.onPressCopy),
    ...(isOwner ? [entry('delete', on.onPressDelete)] : []),
  ];
  return (
    <MenuTouchable menu={entries} onPress={() => on.onPress(item)}>
      {children}
    </MenuTouchable>
  );
};

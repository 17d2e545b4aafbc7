import type { PropsWithChildren } from 'react';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { ContextMenu } from '@/platform/ContextMenu';
import { useAppSelector } from '@/store/hooks';
import type { PlanRecord } from '@/store/plan/records';

type Handler = (item: PlanRecord) => void;

type Props = PropsWithChildren<{ item: PlanRecord }> &
  Record<'onPressPin' | 'onPressUnPin' | 'onPressEdit' | 'onPressShare' | 'onPressCopy' | 'onPressDelete', Handler>;

export const PlanEditMenuView = ({ item, children, ...on }: Props) => {
  const isOwner = useAppSelector(({ user }) => user.user.id === item.userId);
  const entry = (id: string, title: MessageKey, symbol: string, handler: Handler) => ({
    id,
    title: Translator.t(title),
    symbol,
    onPress: () => handler(item),
  });
  const entries = [
    item.isPinned
      ? entry('pin', 'general.term.unpin', 'pin', on.onPressUnPin)
      : entry('pin', 'general.term.pin', 'pin.fill', on.onPressPin),
    entry('edit', 'general.btn.edit', 'pencil', on.onPressEdit),
    entry('share', 'general.btn.share', 'arrowshape.turn.up.forward', on.onPressShare),
    entry('copy', 'general.btn.duplicate', 'plus.square.on.square', on.onPressCopy),
    ...(isOwner ? [{ ...entry('delete', 'general.btn.delete', 'trash', on.onPressDelete), destructive: true }] : []),
  ];
  return (
    <ContextMenu opensOn="longPress" entries={entries}>
      {children}
    </ContextMenu>
  );
};

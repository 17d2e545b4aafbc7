import { useEffect, useLayoutEffect, useRef, useState, type DOMAttributes } from 'react';
import { Modal, Pressable, StyleSheet, Text, View, type ViewInstance } from 'react-native';
import { asDialog } from '@/platform/browserPage';
import type { ContextMenuProps, LongPressMenuProps } from '@/platform/ContextMenu.types';
import { somethingOpens } from '@/platform/secondTap';
import { Color } from '@/theme/colors';
import { useOnTurn } from '@/theme/useOnTurn';

type Point = { x: number; y: number };

/** In ms. */
const LONG_PRESS = 500;
/** A press that moves farther is a scroll or a drag. */
const SLOP = 8;
const MARGIN = 8;

/** Browsers have no menu that a page may fill: this one stands in for the phones'. */
export const ContextMenu = ({ title, label, entries, style, children }: ContextMenuProps) => {
  const [at, setAt] = useState<Point>();
  return (
    <>
      <Pressable
        role="button"
        aria-haspopup="menu"
        aria-label={label}
        style={style}
        onPress={({ currentTarget, target }) => {
          const { left, bottom } = ((currentTarget ?? target) as unknown as Element).getBoundingClientRect();
          setAt({ x: left, y: bottom });
        }}
      >
        {children}
      </Pressable>
      {at && <Menu at={at} title={title} entries={entries} onClose={() => setAt(undefined)} />}
    </>
  );
};

export const LongPressMenu = ({ entries, button, children }: LongPressMenuProps) => {
  const [at, setAt] = useState<Point>();
  const longPress = useLongPress(setAt);
  return (
    <View>
      <div {...longPress} style={{ display: 'contents', userSelect: 'none' }}>
        {button(children)}
        {at && <Menu at={at} entries={entries} onClose={() => setAt(undefined)} />}
      </div>
    </View>
  );
};

/** By finger or mouse; the right button and the keyboard's menu key count too. */
function useLongPress(onLongPress: (at: Point) => void): DOMAttributes<HTMLDivElement> {
  const press = useRef<Point & { timer: ReturnType<typeof setTimeout> }>(undefined);
  // The click that ends a long press opens nothing, and doesn't close the menu either.
  const isSpent = useRef(false);
  const cancel = () => clearTimeout(press.current?.timer);
  useEffect(() => () => clearTimeout(press.current?.timer), []);

  const open = (at: Point) => {
    cancel();
    isSpent.current = true;
    onLongPress(at);
  };
  return {
    onPointerDownCapture({ clientX: x, clientY: y, button, currentTarget, target }) {
      cancel();
      isSpent.current = false;
      // React hands the menu's own events up to here as well.
      if (button !== 0 || !currentTarget.contains(target as Node)) return;
      press.current = { x, y, timer: setTimeout(open, LONG_PRESS, { x, y }) };
    },
    onPointerMove({ clientX, clientY }) {
      if (press.current && Math.hypot(clientX - press.current.x, clientY - press.current.y) > SLOP) cancel();
    },
    onPointerUp: cancel,
    onPointerCancel: cancel,
    onPointerLeave: cancel,
    onContextMenuCapture(event) {
      event.preventDefault();
      if (event.currentTarget.contains(event.target as Node)) open({ x: event.clientX, y: event.clientY });
    },
    onClickCapture(event) {
      // A click without a count is the keyboard's.
      if (isSpent.current && event.detail > 0) event.stopPropagation();
    },
  };
}

type MenuProps = Pick<ContextMenuProps, 'title' | 'entries'> & { at: Point; onClose: () => void };

const Menu = ({ onClose, ...card }: MenuProps) => {
  useOnTurn(onClose);
  useLayoutEffect(somethingOpens, []);
  return (
    <Modal ref={asDialog} transparent onRequestClose={onClose}>
      <Pressable tabIndex={-1} style={styles.backdrop} onPress={onClose} />
      <Card {...card} onClose={onClose} />
    </Modal>
  );
};

const Card = ({ at, title, entries, onClose }: MenuProps) => {
  const card = useRef<ViewInstance>(null);
  const [place, setPlace] = useState<{ left: number; top: number }>();
  // At the point, as far as the app's edges allow.
  useLayoutEffect(() => {
    const element = card.current as unknown as HTMLElement;
    const frame = element.parentElement!.getBoundingClientRect();
    const within = (wanted: number, room: number) => Math.max(MARGIN, Math.min(wanted, room - MARGIN));
    setPlace({
      left: within(at.x - frame.left, frame.width - element.offsetWidth),
      top: within(at.y - frame.top, frame.height - element.offsetHeight),
    });
  }, [at]);

  return (
    <View ref={card} role="menu" aria-label={title} style={[styles.card, place]}>
      {!!title && <Text style={styles.title}>{title}</Text>}
      {entries.map((entry, index) => (
        <Pressable
          key={entry.id}
          role="menuitem"
          style={({ pressed }) => [styles.entry, (index > 0 || !!title) && styles.ruled, pressed && styles.pressed]}
          onPress={() => {
            onClose();
            entry.onPress();
          }}
        >
          <Text style={[styles.label, entry.destructive && styles.destructive]}>{entry.title}</Text>
        </Pressable>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  backdrop: { flex: 1, cursor: 'auto', outlineWidth: 0, backgroundColor: 'rgba(0,0,0,.08)' },
  card: {
    position: 'absolute',
    width: 230,
    borderRadius: 14,
    overflow: 'hidden',
    userSelect: 'none',
    backgroundColor: Color.WHITE,
    boxShadow: '0 6px 28px rgba(0,0,0,.22)',
  },
  title: { paddingVertical: 10, paddingHorizontal: 16, fontSize: 12, color: Color.GREY_700 },
  entry: { justifyContent: 'center', minHeight: 44, paddingVertical: 8, paddingHorizontal: 16 },
  ruled: { borderTopWidth: 1, borderColor: Color.GREY_200 },
  pressed: { backgroundColor: Color.GREY_200 },
  label: { fontSize: 16, color: Color.GREY_900 },
  destructive: { color: '#ff3b30' },
});

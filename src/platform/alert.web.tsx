import { useEffect, useLayoutEffect, useState } from 'react';
import { Modal, Pressable, StyleSheet, Text, View, type AlertButton } from 'react-native';

import { asDialog } from '@/platform/browserPage';
import { somethingOpens } from '@/platform/secondTap';
import { Color } from '@/theme/colors';

export type { AlertButton };

type Dialog = { title: string; message?: string; buttons: AlertButton[] };

const OK: AlertButton[] = [{ text: 'OK' }];
let change = (_: (waiting: Dialog[]) => Dialog[]) => {};

export const alert = (title: string, message?: string, buttons = OK) => {
  const dialog = { title, message, buttons };
  change((waiting) => [...waiting, dialog]);
  return () => change((waiting) => waiting.filter((one) => one !== dialog));
};

/** What only tells something stays, such as that the account has been deleted. */
export const closeQuestions = () => change((waiting) => waiting.filter(({ buttons }) => buttons.length === 1));

/** Browsers have no such dialog that an app can label: this one, mounted once, stands in for it. */
export const AlertHost = () => {
  const [queue, setQueue] = useState<Dialog[]>([]);
  useEffect(() => {
    change = setQueue;
  }, []);

  const dialog = queue[0];
  // What it covered counts too, once it has gone.
  useLayoutEffect(somethingOpens, [dialog]);
  if (!dialog) return null;

  const press = (button?: AlertButton) => {
    setQueue(queue.slice(1));
    button?.onPress?.();
  };
  const inColumn = dialog.buttons.length > 2;
  return (
    <Modal
      ref={asDialog}
      transparent
      animationType="fade"
      onRequestClose={() => press(dialog.buttons.find((b) => b.style === 'cancel' || dialog.buttons.length === 1))}
    >
      <View style={styles.backdrop}>
        <View role="alertdialog" aria-label={dialog.title || dialog.message} style={styles.card}>
          <View style={styles.texts}>
            {!!dialog.title && <Text style={styles.title}>{dialog.title}</Text>}
            {!!dialog.message && <Text style={styles.message}>{dialog.message}</Text>}
          </View>
          <View style={inColumn ? undefined : styles.row}>
            {dialog.buttons.map((button, index) => (
              <Pressable
                key={index}
                role="button"
                style={[styles.button, !inColumn && styles.inRow, !inColumn && index > 0 && styles.notFirst]}
                onPress={() => press(button)}
              >
                <Text style={[styles.label, button.style && styles[button.style]]}>{button.text}</Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, backgroundColor: 'rgba(0,0,0,.4)' },
  card: { width: 280, maxWidth: '100%', borderRadius: 14, overflow: 'hidden', backgroundColor: Color.WHITE },
  texts: { gap: 4, paddingVertical: 20, paddingHorizontal: 16 },
  title: { fontSize: 17, fontWeight: '600', textAlign: 'center', color: Color.GREY_900 },
  message: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: Color.GREY_900 },
  row: { flexDirection: 'row' },
  inRow: { flex: 1 },
  button: { justifyContent: 'center', minHeight: 44, padding: 8, borderTopWidth: 1, borderColor: Color.GREY_300 },
  notFirst: { borderLeftWidth: 1 },
  label: { fontSize: 17, textAlign: 'center', color: '#007aff' },
  default: {},
  cancel: { fontWeight: '600' },
  destructive: { color: '#ff3b30' },
});

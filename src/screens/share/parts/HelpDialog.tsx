/*
 * Gives help texts a common look: a card with fixed spacing, and sections to put inside it. The
 * caller keeps the flag that shows the dialog, and adds a close button after the sections if it
 * wants one.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Dialog } from '@/components/overlays/Dialog';
import { Text } from '@/components/Text';
import { createStyle } from '@/theme/theme';

/**
 * `onClose` is only a request: the dialog stays until the caller sets `visible` to false.
 */
export type DialogProps = { visible: boolean; onClose: () => void };

/** A dialog that explains something. */
export const HelpDialog = (props: DialogProps & { share?: number; children: ReactNode }) => (
  <Dialog swipe="up" style={styles.card} {...props} />
);

type SectionProps = { title: string; text: string; note?: string; small?: boolean; children?: ReactNode };

/**
 * `!!note` matters for an empty string, which React Native would otherwise find outside a text
 * element.
 */
export const HelpSection = ({ title, text, note, small, children }: SectionProps) => (
  <View style={styles.section}>
    <Text
      role="heading"
      type={small ? 'Sys/Caption-Emphasis' : 'Sys/Headline2(1st)'}
      color="GREY_900"
      textAlign="center"
    >
      {title}
    </Text>
    <Text type="Sys/Caption" color="GREY_900" textAlign="center">
      {text}
    </Text>
    {!!note && (
      <Text color="GREY_700" textAlign="center" style={styles.note}>
        {note}
      </Text>
    )}
    {children}
  </View>
);

const styles = createStyle({
  card: { gap: 20, padding: 24, borderRadius: 14 },
  section: { alignItems: 'center', gap: 8 },
  note: { fontSize: 10 },
});

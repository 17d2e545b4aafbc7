import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AnimatedModal } from '@/components/overlays/AnimatedModal';
import { Text } from '@/components/Text';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

export type DialogProps = { visible: boolean; onClose: () => void };

/** A centred card that explains something. `share` is how much of the app's width it takes. */
export const HelpDialog = ({
  share = 0.8,
  children,
  ...modal
}: DialogProps & { share?: number; children: ReactNode }) => {
  const styles = useStyles(share);
  return (
    <AnimatedModal swipe="up" {...modal}>
      <View style={styles.card}>{children}</View>
    </AnimatedModal>
  );
};

type SectionProps = { title: string; text: string; note?: string; small?: boolean; children?: ReactNode };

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

const styles = createStyle({ section: { alignItems: 'center', gap: 8 }, note: { fontSize: 10 } });

const useStyles = (share: number) => {
  const { color } = useTheme();
  const { width } = useAppSize();
  return createStyle({
    card: { width: width * share, gap: 20, padding: 24, borderRadius: 14, backgroundColor: color.GREY_50 },
  });
};

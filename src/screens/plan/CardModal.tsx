import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AnimatedModal } from '@/components/overlays/AnimatedModal';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

type Props = {
  visible: boolean;
  onClose: () => void;
  /** Across the card's whole width. */
  header?: ReactNode;
  children: ReactNode;
};

/** A card in the middle of the screen, closed by a swipe down or a tap beside it. */
export const CardModal = ({ visible, onClose, header, children }: Props) => {
  const styles = useStyles();
  return (
    <AnimatedModal visible={visible} swipe="down" onClose={onClose}>
      <View style={styles.card}>
        {header}
        <View style={styles.body}>{children}</View>
      </View>
    </AnimatedModal>
  );
};

const useStyles = () => {
  const { color, radius } = useTheme();
  const { width } = useAppSize();
  return createStyle({
    card: { width: width * 0.8, borderRadius: radius.medium, overflow: 'hidden', backgroundColor: color.GREY_50 },
    body: { gap: 12, padding: 16 },
  });
};

import type { ComponentProps } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { AnimatedModal } from '@/components/overlays/AnimatedModal';
import { Color } from '@/theme/colors';
import { RadiusSize } from '@/theme/sizes';
import { createStyle } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

type Props = Omit<ComponentProps<typeof AnimatedModal>, 'place' | 'animation'> & {
  /** How much of the app's width the card takes, unless `style` gives it a width. */
  share?: number;
  style?: StyleProp<ViewStyle>;
};

/** A white card in the middle of the screen. */
export const Dialog = ({ share = 0.8, style, children, ...modal }: Props) => {
  const { width } = useAppSize();
  return (
    <AnimatedModal {...modal}>
      <View style={[styles.card, { width: width * share }, style]}>{children}</View>
    </AnimatedModal>
  );
};

const styles = createStyle({
  card: { borderRadius: RadiusSize.medium, overflow: 'hidden', backgroundColor: Color.GREY_50 },
});

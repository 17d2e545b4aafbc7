import type { PropsWithChildren, RefObject } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Touchable } from '@/components/buttons/Touchable';
import { SwipeablePanel, type SwipeablePanelHandle } from '@/components/overlays/SwipeablePanel';
import { Text } from '@/components/Text';
import { createStyle } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

type Props = PropsWithChildren<{
  panelRef: RefObject<SwipeablePanelHandle | null>;
  title: string;
  color: string;
  /** Without it a tap on the title just opens the sheet. */
  onPressHeader?: () => void;
}>;

/** An explanation that waits at the foot of a page, its title showing. For `Page`'s overlay. */
export const HowToSheet = ({ panelRef, title, color, onPressHeader, children }: Props) => {
  const styles = useStyles(color);
  return (
    <SwipeablePanel ref={panelRef}>
      <View style={styles.sheet}>
        <Touchable dim={1} style={styles.header} onPress={onPressHeader ?? (() => panelRef.current?.open())}>
          <Text color="GREY_50" textAlign="center" style={styles.title}>
            {title}
          </Text>
        </Touchable>
        <View style={styles.body}>{children}</View>
      </View>
    </SwipeablePanel>
  );
};

const useStyles = (color: string) => {
  const { height } = useAppSize();
  const { top } = useSafeAreaInsets();
  return createStyle({
    sheet: {
      height: height - top,
      borderTopLeftRadius: 16,
      borderTopRightRadius: 16,
      backgroundColor: color,
      boxShadow: '0 -4px 8px rgba(0,0,0,0.24)',
    },
    header: { height: 86, paddingTop: 16, paddingHorizontal: 16 },
    title: { fontSize: 13, fontWeight: 'bold' },
    body: { flex: 1, paddingHorizontal: 16 },
  });
};

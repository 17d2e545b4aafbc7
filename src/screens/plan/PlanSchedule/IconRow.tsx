import type { ComponentType, ReactNode } from 'react';
import { View } from 'react-native';
import type { IconProps } from '@/components/icons';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

/** Where the texts of an item's page begin, to the right of their icons. */
export const INDENT = 48;

export const IconRow = ({ Icon, children }: { Icon: ComponentType<IconProps>; children: ReactNode }) => (
  <View style={styles.row}>
    <Icon style={styles.icon} />
    <View style={styles.texts}>{children}</View>
  </View>
);

const styles = createStyle({
  row: { flexDirection: 'row', gap: INDENT - 16 - 20, paddingHorizontal: 16 },
  icon: { color: Color.GREY_600 },
  texts: { flex: 1, gap: 2 },
});

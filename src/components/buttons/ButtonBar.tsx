import type { ViewProps } from 'react-native';

import { useBottomInset } from '@/components/page/useBottomInset';
import { RowColumn } from '@/components/RowColumn';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

/** Buttons side by side at the foot of a page, clear of the home bar. */
export const ButtonBar = ({ style, ...props }: ViewProps) => {
  const bottom = useBottomInset();
  return <RowColumn style={[styles.bar, { paddingBottom: 12 + bottom }, style]} {...props} />;
};

const styles = createStyle({
  bar: { gap: 12, paddingTop: 12, paddingHorizontal: 16, borderTopWidth: 1, borderColor: Color.GREY_200 },
});

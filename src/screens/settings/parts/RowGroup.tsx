import { Children, type ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Color } from '@/theme/colors';

/** Rows on one rounded card, with a line between each two. */
export const RowGroup = ({ children, ...props }: Pick<ViewProps, 'role' | 'aria-label'> & { children: ReactNode }) => (
  <View {...props} style={styles.card}>
    {Children.map(children, (row, index) => (
      <>
        {index > 0 && <View style={styles.line} />}
        {row}
      </>
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: 12, backgroundColor: Color.GREY_50 },
  line: { height: 1, marginLeft: 16, backgroundColor: Color.GREY_200 },
});

import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';

type Props = {
  title: string;
  /** Stands before the title. */
  icon?: ReactNode;
  /** Follows the title on its line. */
  aside?: ReactNode;
  /** The content keeps its own distance from the sides. */
  edgeToEdge?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** One block of a filter form under its title, with 16 points at the sides. */
export const FilterPanel = ({ title, icon, aside, edgeToEdge, style, children }: Props) => (
  <View style={[styles.panel, style]}>
    <RowColumn style={[styles.inset, styles.heading]}>
      {icon}
      <Text role="heading" type="Sys/Headline2(1st)" color="GREY_900">
        {title}
      </Text>
      {aside}
    </RowColumn>
    <View style={!edgeToEdge && styles.inset}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  panel: { gap: 12 },
  inset: { paddingHorizontal: 16 },
  heading: { gap: 8 },
});

import type { PropsWithChildren } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

/** Its children side by side, centred vertically. */
export const RowColumn = ({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => (
  <View style={[{ flexDirection: 'row', alignItems: 'center' }, style]}>{children}</View>
);

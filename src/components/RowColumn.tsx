import { View, type ViewProps } from 'react-native';

/** Lays its children out side by side, centred vertically. */
export const RowColumn = ({ style, ...props }: ViewProps) => (
  <View style={[{ flexDirection: 'row', alignItems: 'center' }, style]} {...props} />
);

import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/components/Text';

/** What is wrong with the field above it, if anything. */
export const ErrorLine = ({ text, style }: { text?: string; style?: StyleProp<TextStyle> }) =>
  !!text && (
    <Text role="alert" type="Sys/Caption" color="RED" style={style}>
      {text}
    </Text>
  );

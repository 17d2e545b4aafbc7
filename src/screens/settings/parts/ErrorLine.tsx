import type { StyleProp, TextStyle } from 'react-native';
import { SpokenText } from '@/components/SpokenText';

/** What is wrong with the field above it, if anything. */
export const ErrorLine = ({ text, style }: { text?: string; style?: StyleProp<TextStyle> }) =>
  !!text && (
    <SpokenText type="Sys/Caption" color="RED" style={style}>
      {text}
    </SpokenText>
  );

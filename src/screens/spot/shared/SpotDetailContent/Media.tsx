import type { StyleProp, ViewStyle } from 'react-native';

type Props = { style?: StyleProp<ViewStyle> };

/** Its video and Instagram posts. */
export const Media = (_: Props) => null;

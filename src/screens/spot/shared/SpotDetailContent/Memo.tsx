import type { StyleProp, ViewStyle } from 'react-native';

type Props = { style?: StyleProp<ViewStyle> };

/** The user's private note. */
export const Memo = (_: Props) => null;

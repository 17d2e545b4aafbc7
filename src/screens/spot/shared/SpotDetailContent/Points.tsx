import type { StyleProp, ViewStyle } from 'react-native';

type Props = { style?: StyleProp<ViewStyle> };

/** The spot's tags. */
export const Points = (_: Props) => null;

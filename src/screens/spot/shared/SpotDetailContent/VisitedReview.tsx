import type { StyleProp, ViewStyle } from 'react-native';

type Props = { style?: StyleProp<ViewStyle> };

/** What the user wrote of their own visit. */
export const VisitedReview = (_: Props) => null;

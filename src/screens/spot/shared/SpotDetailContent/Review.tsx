import type { StyleProp, ViewStyle } from 'react-native';
import type { SpotReviewItem } from '@/api/operations/spot';

type Props = {
  /** Up to six: five are shown, a sixth means that there are more. */
  reviews: SpotReviewItem[];
  isClosed: boolean;
  style?: StyleProp<ViewStyle>;
};

export const Review = (_: Props) => null;

import LottieView from 'lottie-react-native';
import type { LottiePaneProps } from '@/platform/LottiePane.types';

/** Plays a Lottie document in a square, again and again. */
export const LottiePane = ({ source, size }: LottiePaneProps) => (
  <LottieView autoPlay loop source={source} style={{ width: size, height: size }} />
);

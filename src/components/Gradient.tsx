import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import type { ViewProps } from 'react-native';

export type GradientProps = ViewProps & {
  /** From the top down, or from left to right. */
  colors: LinearGradientProps['colors'];
  sideways?: boolean;
  /** Where each colour stands, from 0 to 1; without them they are spread evenly. */
  locations?: [number, number, ...number[]];
};

export const Gradient = ({ sideways, ...props }: GradientProps) => (
  <LinearGradient start={[0, 0]} end={sideways ? [1, 0] : [0, 1]} {...props} />
);

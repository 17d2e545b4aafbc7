import { View } from 'react-native';
import type { GradientProps } from '@/components/Gradient';

/** The library's gradient measures itself and is then drawn once more, for angles that no gradient here has. */
export const Gradient = ({ colors, sideways, locations, style, ...props }: GradientProps) => {
  const stops = colors.map((color, index) => `${String(color)} ${locations ? `${100 * locations[index]!}%` : ''}`);
  const backgroundImage = `linear-gradient(to ${sideways ? 'right' : 'bottom'}, ${stops.join()})`;
  return <View style={[{ backgroundImage }, style]} {...props} />;
};

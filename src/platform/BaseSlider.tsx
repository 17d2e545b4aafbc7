import Slider, { type SliderProps } from '@react-native-community/slider';

export const BaseSlider = ({ style, ...props }: Omit<SliderProps, 'ref'>) => (
  <Slider {...props} style={[{ width: '100%', height: 40 }, style]} />
);

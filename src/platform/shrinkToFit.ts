import type { Ref } from 'react';
import type { TextInstance, TextProps } from 'react-native';

/** The props that make a text of one line up to a quarter smaller before it is cut. */
export const shrinkToFit = (_text: string): TextProps & { ref?: Ref<TextInstance> } => ({
  adjustsFontSizeToFit: true,
  minimumFontScale: 0.75,
});

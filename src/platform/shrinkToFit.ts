import type { Ref } from 'react';
import type { TextInstance, TextProps } from 'react-native';

/**
 * The props that make a text of one line smaller before it is cut. Phones don't read `minimumFontScale` and would go
 * down to 4 points: a name that is far too long for a header keeps its size, and is cut.
 */
export const shrinkToFit = (text: string): TextProps & { ref?: Ref<TextInstance> } => ({
  // Japanese characters are twice as wide as others.
  adjustsFontSizeToFit: text.replace(/[\u2e80-\uffff]/g, '--').length <= 48,
});

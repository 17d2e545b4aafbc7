import { useWindowDimensions } from 'react-native';

import { COLUMN_WIDTH } from '@/theme/column';

/**
 * The room that the app has: the window, or its column in a wide browser. `left` is where that begins in the window,
 * to be taken from what `measureInWindow` and a touch's `pageX` say. `fontScale` is how much larger than usual the user
 * has the system draw texts.
 */
export const useAppSize = () => {
  const window = useWindowDimensions();
  const width = Math.min(window.width, COLUMN_WIDTH);
  return { width, height: window.height, left: (window.width - width) / 2, fontScale: window.fontScale };
};

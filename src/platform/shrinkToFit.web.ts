import type { TextInstance } from 'react-native';

/** react-native-web has no `adjustsFontSizeToFit`. Another text gets another `ref`, and so is measured anew. */
export const shrinkToFit = (_text: string) => ({
  ref: (text: TextInstance | null) => {
    const element = text as HTMLElement | null;
    if (!element || element.scrollWidth <= element.clientWidth) return;
    const { style, clientWidth, scrollWidth } = element;
    const own = style.fontSize;
    const size = parseFloat(getComputedStyle(element).fontSize);
    style.fontSize = `${size * Math.max(clientWidth / scrollWidth, 0.75)}px`;
    return () => void (style.fontSize = own);
  },
});

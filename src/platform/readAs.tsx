/** Props for a text that screen readers read otherwise than it is written. */
export const readAs = (label: string, text: string): object => ({ accessibilityLabel: label, children: text });

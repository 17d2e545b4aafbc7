/** Phones have the serif fonts built in. */
export const loadSerifFonts = () => {};

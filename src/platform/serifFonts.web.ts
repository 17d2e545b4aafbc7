let asked = false;

/** Adds the list of the fonts' pieces; the browser fetches those whose characters it draws. */
export const loadSerifFonts = () => {
  if (asked) return;
  asked = true;
  document.head.append(Object.assign(document.createElement('link'), { rel: 'stylesheet', href: '/fonts/serif.css' }));
};

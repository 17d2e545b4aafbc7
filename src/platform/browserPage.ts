/** Only a browser has a page around the app. */
export const drawColumn = () => {};

export const setPageLanguage = (_tag: string) => {};

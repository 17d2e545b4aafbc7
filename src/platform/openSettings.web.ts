/** No page may open the browser's settings. */
export const openSettings = undefined;

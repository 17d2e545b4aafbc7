/** No page may open the browser's settings: the alert that offers it has said what to allow there. */
export const openSettings = () => {};

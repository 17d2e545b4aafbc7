/** In a browser Firestore hears the window's "online" event by itself. */
export const onReturn = () => {};

/** The browser gets no push messages, so it asks for nothing. */
export const requestPushPermission = async () => undefined;

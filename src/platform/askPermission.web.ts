/** Tells whether something is allowed, and first asks the user if it isn't. */
export const askPermission = async (isAllowed: () => Promise<boolean>, ask: () => Promise<unknown>): Promise<boolean> =>
  (await isAllowed()) || ask().then(isAllowed);

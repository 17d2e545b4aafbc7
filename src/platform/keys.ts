/** Phones have no keys that press or scroll. */
export const enableKeys = () => {};

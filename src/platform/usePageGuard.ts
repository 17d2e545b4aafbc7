/** An app isn't left by an address. */
export const usePageGuard = (_isUnsaved: boolean) => {};

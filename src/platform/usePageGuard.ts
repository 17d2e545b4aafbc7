/** Only a browser can leave the app by loading another address. */
export const usePageGuard = (_isUnsaved: boolean) => {};

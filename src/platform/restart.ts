import { reloadAppAsync } from 'expo';

/** Runs the app from its beginning; in a browser the page is reloaded. */
export const restartApp = () => reloadAppAsync();

import type * as phone from '@/platform/addresses';

const WAITING_KEY = 'launchingAddress';

/**
 * The link that opened the page moves from the address bar into the tab's storage, until it has been followed. So it
 * outlasts the trip to a provider's sign-in page, and a reload afterwards doesn't follow it again.
 */
function takeAddress() {
  try {
    if (location.pathname !== '/') {
      sessionStorage.setItem(WAITING_KEY, location.href);
      history.replaceState(history.state, '', '/');
    }
    return sessionStorage.getItem(WAITING_KEY) ?? location.href;
  } catch {
    // The browser may forbid storage.
    return location.href;
  }
}

const launchingAddress = takeAddress();

export const getLaunchingAddress: typeof phone.getLaunchingAddress = async () => launchingAddress;

export const forgetLaunchingAddress: typeof phone.forgetLaunchingAddress = () => {
  try {
    sessionStorage.removeItem(WAITING_KEY);
  } catch {
    // Where storage is forbidden, nothing was stored.
  }
};

/**
 * A browser opens an address by loading the page anew. (expo-linking would tell of the page's own address again
 * whenever a frame or an extension sends the window a message.)
 */
export const onAddress: typeof phone.onAddress = () => () => undefined;

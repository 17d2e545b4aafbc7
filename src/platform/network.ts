import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

/** False too while the device doesn't know yet. */
export const isConnected = async () => (await getNetworkStateAsync()).isConnected === true;

/** Calls the listener if the device has a connection, and whenever it gets one, until the returned function is called. */
export const onConnected = (listener: () => void) => {
  let wasConnected = false;
  // Android also reports every change in the strength of a connection that it has.
  const report = (now: boolean) => {
    if (now && !wasConnected) listener();
    wasConnected = now;
  };
  const subscription = addNetworkStateListener(({ isConnected: now = false }) => report(now));
  // Only an iPhone reports unasked what it has.
  isConnected().then(report, () => undefined);
  return () => subscription.remove();
};

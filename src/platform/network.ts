import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

/** False too while the device doesn't know yet. */
export const isConnected = async () => (await getNetworkStateAsync()).isConnected === true;

/** Calls the listener whenever the device gets a connection, until the returned function is called. */
export const onConnected = (listener: () => void) => {
  let wasConnected = false;
  // Android also reports every change in the strength of a connection that it has.
  const subscription = addNetworkStateListener(({ isConnected = false }) => {
    if (isConnected && !wasConnected) listener();
    wasConnected = isConnected;
  });
  return () => subscription.remove();
};

import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

/** False too while the device doesn't know yet. */
export const isConnected = async () => (await getNetworkStateAsync()).isConnected === true;

/** Calls the listener whenever the device gets a connection, until the returned function is called. */
export const onConnected = (listener: () => void) => {
  const subscription = addNetworkStateListener((state) => state.isConnected && listener());
  return () => subscription.remove();
};

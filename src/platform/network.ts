import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

/** False too while the device doesn't know yet. */
export const isConnected = async () => (await getNetworkStateAsync()).isConnected === true;

/** Calls the listener whenever the device gets a connection, until the returned function is called. */
export const onConnected = (listener: () => void) => {
  let wasConnected: boolean | undefined;
  isConnected().then(
    (now) => (wasConnected ??= now),
    () => undefined,
  );
  // An iPhone also reports at once what it has, and Android every change in the strength of a connection.
  const subscription = addNetworkStateListener(({ isConnected: now = false }) => {
    if (now && wasConnected === false) listener();
    wasConnected = now;
  });
  return () => subscription.remove();
};

import { addEventListener, fetch as readState } from '@react-native-community/netinfo';

/** Whether the device has a connection at all, checked on each call. Never rejects: true when in doubt. */
export const isOnline = () =>
  readState().then(
    ({ isConnected }) => isConnected !== false,
    () => true,
  );

/** Calls back whenever a lost connection returns. */
export const onReconnect = (listener: () => void) => {
  let wasConnected = true;
  return addEventListener(({ isConnected }) => {
    if (isConnected && !wasConnected) listener();
    wasConnected = isConnected !== false;
  });
};

import { fetch as readState } from '@react-native-community/netinfo';

/** Whether the device has a connection at all, checked on each call. Never fails: when in doubt, the request finds out. */
export const isOnline = () =>
  readState().then(
    ({ isConnected }) => isConnected !== false,
    () => true,
  );

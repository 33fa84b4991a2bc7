import { fetch as readState } from '@react-native-community/netinfo';

/** Whether the device has a connection at all, asked anew. */
export const isOnline = async () => (await readState()).isConnected !== false;

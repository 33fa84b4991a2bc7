import { fetch as readState } from '@react-native-community/netinfo';

/** The device's IPv4 address, "" where it can't be read. Never fails. */
export const getIpAddress = async (): Promise<string> => {
  try {
    const { details } = await readState();
    return details && 'ipAddress' in details ? String(details.ipAddress ?? '') : '';
  } catch {
    return '';
  }
};

/** The device's IPv4 address on Wi-Fi or mobile data, "" where it can't be read. Never fails. */
export const getIpAddress = async (): Promise<string> => {
  try {
    const { NetworkInfo } = await import('react-native-network-info');
    const address = await NetworkInfo.getIPV4Address();
    return address && address !== '0.0.0.0' ? address : '';
  } catch {
    return '';
  }
};

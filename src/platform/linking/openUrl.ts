import { Linking } from 'react-native';

/** Opens a page outside the app; only web addresses are allowed. Returns whether it opened. */
export const openUrl = async (address: string) => {
  if (!/^https?:\/\//i.test(address)) return false;
  return Linking.openURL(address).then(
    () => true,
    () => false,
  );
};

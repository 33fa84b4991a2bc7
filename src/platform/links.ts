import { Linking } from 'react-native';

/** Hands an address to the browser, or to the app that deals with it. */
export const executeDownload = (address: string) => {
  Linking.openURL(address).catch(() => {});
};

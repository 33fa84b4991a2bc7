import { requireOptionalNativeModule } from 'expo';
import { Networking } from 'react-native';

declare module 'react-native' {
  /** React Native's types leave it out. */
  export const Networking: { clearCookies: (done: (wereThere: boolean) => void) => void };
}

/** Signs the user out of all sites that web views have shown. */
export const clearWebCookies = () => {
  // Android's web views share the app's own cookies.
  Networking.clearCookies(() => {});
  requireOptionalNativeModule<{ clear: () => void }>('WebCookies')?.clear();
};

import { NativeModules, Platform } from 'react-native';

/** A debug build loads its script from the developer's computer, which runs the local broker too. */
const scriptUrl: string | undefined = NativeModules.SourceCode?.getConstants().scriptURL;
const devServerHost = scriptUrl?.match(/^https?:\/\/([^/:]+)/)?.[1];
const emulatorHost = Platform.OS === 'android' ? '10.0.2.2' : 'localhost';

export const localOrigin =
  process.env.EXPO_PUBLIC_LOCAL_BROKER ?? `http://${devServerHost ?? emulatorHost}:8787`;

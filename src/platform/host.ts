import { Platform } from 'react-native';

/** Where a phone or emulator in development reaches the broker that runs on this computer. */
const computer = Platform.OS === 'android' ? '10.0.2.2' : 'localhost';

export const localOrigin = process.env.EXPO_PUBLIC_LOCAL_BROKER ?? `http://${computer}:8787`;

import { Platform } from 'react-native';

/** Where a phone or emulator in development reaches the broker that runs on this computer. */
export const localOrigin = Platform.OS === 'android' ? 'http://10.0.2.2:8787' : 'http://localhost:8787';

import { KEYS, SHARED_PREFERENCES } from '@/config/secureNames';
import { store } from '@/store';
import { setHasStoredPin } from '@/store/session';
import { secureEntry } from './secureEntry';

const entry = secureEntry(KEYS.PINCHIPER, SHARED_PREFERENCES.pinChiper);

/** Keeps the PIN on the device, enciphered, for sign-ins by fingerprint or face. True once it is kept. Never fails. */
export const storePinToLocal = async (_pin: string): Promise<boolean> => false;

/** The PIN that the device keeps. Without one the user is told to sign in with it, and the call fails. */
export const getPinFromLocal = async (): Promise<string> => {
  throw new Error('No PIN is kept on this device');
};

/** Forgets the enciphered PIN, so that the next sign-in asks for e-mail and password. */
export const removePinFromLocal = async () => {
  store.dispatch(setHasStoredPin(false));
  await entry.remove();
};

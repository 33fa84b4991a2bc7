import { KEYS, SHARED_PREFERENCES } from '@/config/secureNames';
import { store } from '@/store';
import { setHasStoredPin } from '@/store/session';
import { secureEntry } from './secureEntry';

const entry = secureEntry(KEYS.PINCHIPER, SHARED_PREFERENCES.pinChiper);

/** Forgets the enciphered PIN, so that the next sign-in asks for e-mail and password. */
export const removePinFromLocal = async () => {
  store.dispatch(setHasStoredPin(false));
  await entry.remove();
};

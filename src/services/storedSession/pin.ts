import { KEYS, SHARED_PREFERENCES } from '@/config/secureNames';
import type { PinCipherRecord } from '@/platform/security/cipher';
import { randomBytes } from '@/platform/security/random';
import { secrets } from '@/platform/security/secrets';
import type { SignInFailure } from '@/pure/signInFailure';
import { store } from '@/store';
import { showToast } from '@/store/overlays';
import { setHasLocalPublicKey, setHasStoredPin } from '@/store/session';
import { answered, secureEntry } from './secureEntry';

const entry = secureEntry<PinCipherRecord>(KEYS.PINCHIPER, SHARED_PREFERENCES.pinChiper);

/** Stores the PIN encrypted, for biometric sign-in. True on success; never rejects. */
export const storePinToLocal = async (pin: string) => {
  try {
    const [{ encryptData }, key] = await Promise.all([loadCipher(), localKey()]);
    await entry.write(encryptData(pin, key));
    store.dispatch(setHasStoredPin(true));
    return true;
  } catch {
    return false;
  }
};

const readPin = async () => {
  const record = await entry.read();
  if (!record) throw new Error('No PIN is kept on this device');
  const [{ decryptData }, key] = await Promise.all([loadCipher(), localKey()]);
  return decryptData(record, key);
};

/** The stored PIN. Without one, shows a toast and rejects. */
export const getPinFromLocal = async () => {
  try {
    return await readPin();
  } catch {
    showToast('Silahkan login dengan pin terlebih dahulu', 'error');
    throw { isShown: true } satisfies SignInFailure;
  }
};

export const isStoredPin = async (pin: string) => pin === (await readPin().catch(() => undefined));

/** Deletes the stored PIN, so that the next sign-in asks for e-mail and password. */
export const removePinFromLocal = async () => {
  store.dispatch(setHasStoredPin(false));
  await entry.remove();
};

/** Creates the key that encrypts the stored PIN, once per installation. */
export const handleLocalPublicKey = async () => {
  if (!store.getState().authorizationReducer.hasLocalPublicKey) await localKey();
};

const loadCipher = () => import('@/platform/security/cipher');

let pending: Promise<string> | undefined;

/** Concurrent callers share one key. */
const localKey = () =>
  (pending ??= readOrMakeKey().finally(() => {
    pending = undefined;
  }));

const readOrMakeKey = async () => {
  const { LOCALPUBLICKEY } = KEYS;
  const { localPublicKey } = SHARED_PREFERENCES;
  let key = await answered(secrets.get(LOCALPUBLICKEY, localPublicKey));
  if (!key) {
    key = hex(randomBytes(32));
    await answered(secrets.set(LOCALPUBLICKEY, key, localPublicKey));
  }
  store.dispatch(setHasLocalPublicKey(true));
  return key;
};

const hex = (bytes: Uint8Array) => Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');

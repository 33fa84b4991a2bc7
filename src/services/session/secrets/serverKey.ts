import { KEYS, SHARED_PREFERENCES } from '@/config/secureNames';
import { getServerPublicKey } from '@/services/api/auth';
import { store } from '@/store';
import { setHasPublicKey } from '@/store/session';
import { secureEntry } from './secureEntry';

const entry = secureEntry<{ key: string }>(KEYS.PUBLICKEY, SHARED_PREFERENCES.publicKey);

/** Fetches the key under which PINs and passwords travel, unless it is known. Never fails. */
export const handlePublicKey = async (flag?: 'REQUEST_PUBLIC_KEY') => {
  if (!flag && store.getState().authorizationReducer.hasPublicKey) return;
  try {
    const key = (await getServerPublicKey())?.data?.keys[0];
    if (!key) return;
    await entry.write(key);
    store.dispatch(setHasPublicKey(true));
  } catch {
    // The server says so when it needs a key that isn't there.
  }
};

/** The text as only the server can read it. Nothing while its key isn't known. */
export const encrypRSA = async (text: string) => {
  const key = (await entry.read().catch(() => null))?.key;
  if (!key) return undefined;
  const { rsaEncrypt } = await import('@/platform/cipher');
  return rsaEncrypt(key, text);
};

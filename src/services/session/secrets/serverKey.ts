import { KEYS, SHARED_PREFERENCES } from '@/config/secureNames';
import { getServerPublicKey } from '@/services/api/auth';
import { secureEntry } from '@/services/storedSession/secureEntry';
import { store } from '@/store';
import { setHasPublicKey } from '@/store/session';

const entry = secureEntry<{ key: string }>(KEYS.PUBLICKEY, SHARED_PREFERENCES.publicKey);

/** Fetches the public key that encrypts PINs and passwords, unless it is stored. Never rejects. */
export const handlePublicKey = async (flag?: 'REQUEST_PUBLIC_KEY') => {
  if (!flag && store.getState().authorizationReducer.hasPublicKey) return;
  try {
    const key = (await getServerPublicKey())?.data?.keys[0];
    if (!key) return;
    await entry.write(key);
    store.dispatch(setHasPublicKey(true));
  } catch {
    // A missing key is fetched when the server answers "REQUEST_PUBLIC_KEY".
  }
};

/** Encrypts a text with the server's public key. Undefined while no key is stored. */
export const encrypRSA = async (text: string) => {
  const key = (await entry.read().catch(() => null))?.key;
  if (!key) return undefined;
  const { rsaEncrypt } = await import('@/platform/security/cipher');
  return rsaEncrypt(key, text);
};

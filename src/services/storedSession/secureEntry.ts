import type { SecureNamespace } from '@/config/secureNames';
import { secrets } from '@/platform/security/secrets';
import { wait } from '@/platform/wait';

/** A storage that a phone cuts off in the background may never answer. */
export const STORAGE_TIMEOUT_MS = 10_000;

const silence = async () => {
  await wait(STORAGE_TIMEOUT_MS);
  throw 'The storage does not answer';
};

/** One JSON record in the device's secure storage. */
export const secureEntry = <Value>(name: string, store: SecureNamespace) => ({
  /** Null when nothing is stored. */
  read: async (): Promise<Value | null> =>
    JSON.parse((await Promise.race([secrets.get(name, store), silence()])) || 'null') as Value | null,
  write: (value: Value) => secrets.set(name, JSON.stringify(value), store),
  /** Never rejects: a storage failure must not block a sign-out. */
  remove: () => secrets.remove(name, store).catch(() => {}),
});

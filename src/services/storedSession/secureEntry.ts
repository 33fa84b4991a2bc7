import type { SecureNamespace } from '@/config/secureNames';
import { secrets } from '@/platform/security/secrets';

/** One JSON record in the device's secure storage. */
export const secureEntry = <Value>(name: string, store: SecureNamespace) => ({
  /** Null when nothing is stored. */
  read: async (): Promise<Value | null> =>
    JSON.parse((await secrets.get(name, store)) || 'null') as Value | null,
  write: (value: Value) => secrets.set(name, JSON.stringify(value), store),
  /** Never rejects: a storage failure must not block a sign-out. */
  remove: () => secrets.remove(name, store).catch(() => {}),
});

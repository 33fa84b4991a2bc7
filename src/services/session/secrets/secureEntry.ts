import type { SecureNamespace } from '@/config/secureNames';
import { secrets } from '@/platform/secrets';

/** One record in the device's secure storage, kept as the JSON text that it came as. */
export const secureEntry = <Value>(name: string, store: SecureNamespace) => ({
  /** Null when nothing is stored. */
  read: async (): Promise<Value | null> =>
    JSON.parse((await secrets.get(name, store)) || 'null') as Value | null,
  write: (value: Value) => secrets.set(name, JSON.stringify(value), store),
  /** Never fails: whoever signs out is signed out even when the storage is out of order. */
  remove: () => secrets.remove(name, store).catch(() => {}),
});

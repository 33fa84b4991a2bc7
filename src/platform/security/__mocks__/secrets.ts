import type { SecureNamespace } from '@/config/secureNames';

const entries = new Map<string, string>();
const entry = (name: string, store: SecureNamespace) => `${store.sharedPreferencesName}.${name}`;

/** A secure storage that lasts as long as the test file. */
export const secrets = {
  get: async (name: string, store: SecureNamespace) => entries.get(entry(name, store)) ?? null,
  set: async (name: string, value: string, store: SecureNamespace) =>
    void entries.set(entry(name, store), value),
  remove: async (name: string, store: SecureNamespace) => void entries.delete(entry(name, store)),
  keepFor: async (_username: string) => {},
  /** Names of all that is stored. */
  list: () => [...entries.keys()],
  clear: () => entries.clear(),
};

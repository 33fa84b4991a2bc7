import type { SecureNamespace } from '@/config/secureNames';

/** A browser has no secure storage that survives a reload: secrets last as long as the tab. */
export const secrets = {
  get: async (name: string, store: SecureNamespace) => sessionStorage.getItem(entry(name, store)),
  set: async (name: string, value: string, store: SecureNamespace) =>
    sessionStorage.setItem(entry(name, store), value),
  remove: async (name: string, store: SecureNamespace) => sessionStorage.removeItem(entry(name, store)),
};

const entry = (name: string, store: SecureNamespace) => `${store.sharedPreferencesName}.${name}`;

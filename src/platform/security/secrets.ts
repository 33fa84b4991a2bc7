import * as SecureStore from 'expo-secure-store';
import type { SecureNamespace } from '@/config/secureNames';

/** The device's secure storage: texts by entry name within a named store. */
export const secrets = {
  get: (name: string, store: SecureNamespace) => SecureStore.getItemAsync(name, inStore(store)),
  set: (name: string, value: string, store: SecureNamespace) =>
    SecureStore.setItemAsync(name, value, inStore(store)),
  remove: (name: string, store: SecureNamespace) => SecureStore.deleteItemAsync(name, inStore(store)),
  /** Only the tabs of a browser have to know whose secrets are kept. */
  keepFor: async (_username: string) => {},
};

const inStore = (store: SecureNamespace) => ({ keychainService: store.keychainService });

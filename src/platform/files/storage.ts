import AsyncStorage from '@react-native-async-storage/async-storage';

/** Key-value storage, not for secrets. */
export const storage = {
  get: (key: string) => AsyncStorage.getItem(key),
  set: (key: string, value: string) => AsyncStorage.setItem(key, value),
  remove: (key: string) => AsyncStorage.removeItem(key),
};

import AsyncStorage from '@react-native-async-storage/async-storage';
import { ownsStorage } from '../tabs';

/** Key-value storage, not for secrets. */
export const storage = {
  get: (key: string) => AsyncStorage.getItem(key),
  set: async (key: string, value: string) => {
    if (ownsStorage()) await AsyncStorage.setItem(key, value);
  },
  remove: (key: string) => AsyncStorage.removeItem(key),
};

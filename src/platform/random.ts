import { getRandomValues } from 'expo-crypto';

/** Bytes that nobody can foresee. */
export const randomBytes = (count: number) => getRandomValues(new Uint8Array(count));

export const randomHex = (bytes: number) =>
  Array.from(randomBytes(bytes), (byte) => byte.toString(16).padStart(2, '0')).join('');

import { getRandomValues } from 'expo-crypto';

/** Bytes that nobody can foresee. */
export const randomBytes = (count: number) => getRandomValues(new Uint8Array(count));

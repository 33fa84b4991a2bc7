import { getRandomValues } from 'expo-crypto';

/** Cryptographically secure random bytes. */
export const randomBytes = (count: number) => getRandomValues(new Uint8Array(count));

/** Cryptographically secure random bytes. */
export const randomBytes = (count: number) => crypto.getRandomValues(new Uint8Array(count));

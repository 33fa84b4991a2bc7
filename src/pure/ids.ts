const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/** A random string for change tokens and local ids. Not for secrets. */
export const makeid = (length: number) =>
  Array.from(
    { length: Math.max(0, length) },
    () => ALPHABET[Math.floor(Math.random() * ALPHABET.length)],
  ).join('');

/** Servers send one id as a number here and as a text there. No id is the same as none. */
export const sameId = (one: unknown, other: unknown) =>
  (one ?? '') !== '' && (other ?? '') !== '' && String(one) === String(other);

/** A query suffix that bypasses caches. Hosted pages expect it even after a second question mark. */
export const cacheBuster = (now = new Date()) => `?time=${now.getDate()}${now.getTime()}`;

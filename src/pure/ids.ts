const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/** A random string for change tokens and local ids. Not for secrets. */
export const makeid = (length: number) =>
  Array.from(
    { length: Math.max(0, length) },
    () => ALPHABET[Math.floor(Math.random() * ALPHABET.length)],
  ).join('');

/** Compares ids, which servers send as numbers or as texts. A missing id equals nothing. */
export const sameId = (one: unknown, other: unknown) =>
  (one ?? '') !== '' && (other ?? '') !== '' && String(one) === String(other);

/** A query suffix that bypasses caches. Hosted pages expect it even after a second question mark. */
export const cacheBuster = (now = new Date()) => `?time=${now.getDate()}${now.getTime()}`;

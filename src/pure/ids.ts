const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/** A random string for change tokens and local ids. Not for secrets. */
export const makeid = (length: number) =>
  Array.from(
    { length: Math.max(0, length) },
    () => ALPHABET[Math.floor(Math.random() * ALPHABET.length)],
  ).join('');

/** A query suffix that bypasses caches. Hosted pages expect it even after a second question mark. */
export const cacheBuster = (now = new Date()) => `?time=${now.getDate()}${now.getTime()}`;

const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/** A random string for change tokens and local ids. Not for secrets. */
export const makeid = (length: number) =>
  Array.from(
    { length: Math.max(0, length) },
    () => ALPHABET[Math.floor(Math.random() * ALPHABET.length)],
  ).join('');

/** Ends an address that no cache may answer. Hosted pages expect it even behind a second question mark. */
export const cacheBuster = (now = new Date()) => `?time=${now.getDate()}${now.getTime()}`;

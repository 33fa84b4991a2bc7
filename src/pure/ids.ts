const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/** A random text for change tokens and local ids. It keeps nothing secret. */
export const makeid = (length: number) =>
  Array.from(
    { length: Math.max(0, length) },
    () => ALPHABET[Math.floor(Math.random() * ALPHABET.length)],
  ).join('');

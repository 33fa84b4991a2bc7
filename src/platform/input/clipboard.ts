import { setStringAsync } from 'expo-clipboard';

/** Tells whether the text was copied: a browser may refuse. */
export const copyText = (text: string) => setStringAsync(text).catch(() => false);

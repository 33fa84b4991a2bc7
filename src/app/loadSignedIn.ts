import { useSyncExternalStore } from 'react';

type SignedIn = typeof import('./signedIn');

let loaded: SignedIn | undefined;
const listeners = new Set<() => void>();

/** Fetches the lazy file behind the sign-in. After a failure the next call fetches it again. */
export const loadSignedIn = async () => {
  loaded ??= await import('./signedIn');
  for (const listener of listeners) listener();
  return loaded;
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** The lazy file, if it has been loaded. */
export const loadedSignedIn = () => loaded;
export const useSignedIn = () => useSyncExternalStore(subscribe, loadedSignedIn);

/** Whether the device has a connection at all, checked on each call. */
export const isOnline = async () => navigator.onLine;

/** Calls back whenever a lost connection returns. */
export const onReconnect = (listener: () => void) => {
  globalThis.addEventListener('online', listener);
  return () => globalThis.removeEventListener('online', listener);
};

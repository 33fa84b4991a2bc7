/** Calls back whenever the page is hidden, reloaded or closed. */
export const onBackground = (callback: () => void) => {
  globalThis.addEventListener?.('pagehide', callback);
  globalThis.document?.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'hidden') callback();
  });
};

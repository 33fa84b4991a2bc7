/** Calls back whenever the user turns away from the page, reloads it or closes it. */
export const onLeave = (callback: () => void) => {
  globalThis.addEventListener?.('pagehide', callback);
  globalThis.document?.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'hidden') callback();
  });
};

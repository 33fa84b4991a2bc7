/** Over-the-air updates. Loaded lazily, because no first page waits for them. */
export const loadUpdates = () => import('./sync');

/** Installs an update at start-up, if there is one. Without a connection it ends silently. */
export const handleRollback = () =>
  loadUpdates()
    .then((updates) => updates.updateAtStart())
    .catch(() => {});

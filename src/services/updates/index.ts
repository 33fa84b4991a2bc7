/** Over-the-air updates. Loaded lazily, because no first page waits for them. */
export const loadUpdates = () => import('./sync');

/** The update step of the start. Without a connection it ends silently. */
export const handleRollback = () =>
  loadUpdates()
    .then((updates) => updates.updateAtStart())
    .catch(() => {});

/** Looks for a newer script and installs it. No update service is connected yet: the app runs as it was built. */
export const handleRollback = async (): Promise<void> => {};

/** Whether a newer script is available. Without an update service there never is one. */
export const checkForUpdate = async (): Promise<boolean> => false;

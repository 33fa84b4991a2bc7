/** Whether the device has a connection at all, checked on each call. */
export const isOnline = async () => navigator.onLine;

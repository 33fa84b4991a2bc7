/** Whether the device has a connection at all, asked anew. */
export const isOnline = async () => navigator.onLine;

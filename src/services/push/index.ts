/**
 * Push messages. No push service is connected yet, so none arrive and the permission stays as it was; callers
 * may rely on the names and on nothing here ever failing.
 */
export const listenNotification = async (): Promise<void> => {};
export const syncNotifPermission = async (): Promise<void> => {};
export const setAppSessionInit = async (): Promise<void> => {};

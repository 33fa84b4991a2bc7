export { checkPermission, syncNotifPermission } from './permission';

// No push service is connected yet, so no message arrives, and a link opens the app as it is. Callers may rely on
// the names and on nothing here ever failing.
export const listenNotification = async (): Promise<void> => {};
export const handleDeepLink = (_link: { url: string }): void => {};

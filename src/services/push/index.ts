import { makeid } from '@/pure/ids';
import { store } from '@/store';
import { setAppSessionId } from '@/store/general';

export { checkPermission, syncNotifPermission } from './permission';

/** Gives this installation the id by which the servers know it. */
export const setAppSessionInit = () => {
  if (!store.getState().generalReducer.appSessionId) store.dispatch(setAppSessionId(makeid(55)));
};

// No push service is connected yet, so no message arrives, and a link opens the app as it is. Callers may rely on
// the names and on nothing here ever failing.
export const listenNotification = async (): Promise<void> => {};
export const handleDeepLink = (_link: { url: string }): void => {};

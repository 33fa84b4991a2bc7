import { clearEmitter } from '@/services/live/registry';
import { store } from '@/store';
import { revokeOneClick, setCurrentSettings } from '@/store/general';
import { closeRootSheets } from '@/store/overlays';
import { setHasRefreshToken, setInLoginSession } from '@/store/session';
import { accountScope, sessionScope } from './scopes';
import { removePinFromLocal } from './secrets/pin';
import { removeUser } from './user/storedProfile';

const cleanUps = new Set<() => void>();

/** Registers a clean-up for what must not outlive a session: timers, half-filled forms, a service's cache. */
export const onSessionEnd = (cleanUp: () => void) => {
  cleanUps.add(cleanUp);
  return () => {
    cleanUps.delete(cleanUp);
  };
};

/**
 * Ends the user's requests, pollers and timers. Pages that are still open read nothing more until `forget` is done.
 * False when a new sign-in or another teardown came first.
 */
export const leaveSession = async (forget?: () => Promise<void>) => {
  sessionScope.end();
  accountScope.begin();
  store.dispatch(setInLoginSession(false));
  closeRootSheets();
  store.dispatch(revokeOneClick());
  // A clean-up that fails must not keep anyone signed in.
  await Promise.allSettled([...cleanUps, clearEmitter].map(async (stop) => stop()));
  if (!sessionScope.isOver()) return false;
  await forget?.();
  if (sessionScope.isOver()) sessionScope.begin();
  return true;
};

/** The teardown of every session. "LOGIN_PIN_PAGE" keeps PIN sign-in possible. False as in `leaveSession`. */
export const clearInternalSession = (reason?: string) =>
  leaveSession(async () => {
    await removeUser();
    if (reason === 'LOGIN_PIN_PAGE') return;
    store.dispatch(setCurrentSettings({ touch_id_auth: false }));
    store.dispatch(setHasRefreshToken(false));
    await removePinFromLocal();
  });

import { clearEmitter } from '@/services/live/registry';
import { store } from '@/store';
import { revokeOneClick, setCurrentSettings } from '@/store/general';
import { closeRootSheets } from '@/store/overlays';
import { setHasRefreshToken, setInLoginSession } from '@/store/session';
import { accountScope, sessionScope } from './scopes';
import { removePinFromLocal } from './secrets/pin';
import { removeUser } from './user/storedProfile';

const cleanUps = new Set<() => void>();

/** For all that must not outlive a session: timers that open pages, half-filled forms, what a service remembers. */
export const onSessionEnd = (cleanUp: () => void) => {
  cleanUps.add(cleanUp);
  return () => {
    cleanUps.delete(cleanUp);
  };
};

/**
 * Stops all that runs for the user; answers that come from now on change nothing. Done once the last requests have
 * had time to end. False when a new sign-in has begun meanwhile, or another end has come first.
 */
export const leaveSession = async () => {
  sessionScope.end();
  accountScope.begin();
  store.dispatch(setInLoginSession(false));
  closeRootSheets();
  store.dispatch(revokeOneClick());
  // A clean-up that fails must not keep anyone signed in.
  await Promise.allSettled([...cleanUps, clearEmitter].map(async (stop) => stop()));
  if (!sessionScope.isOver()) return false;
  sessionScope.begin();
  return true;
};

/**
 * The end of every session. With "LOGIN_PIN_PAGE" the user can sign in by PIN again. False when nothing was left to
 * end, as `leaveSession` tells.
 */
export const clearInternalSession = async (reason?: string) => {
  if (!(await leaveSession())) return false;

  // An account may have been chosen meanwhile.
  accountScope.begin();
  await removeUser();
  if (reason !== 'LOGIN_PIN_PAGE') {
    store.dispatch(setCurrentSettings({ touch_id_auth: false }));
    store.dispatch(setHasRefreshToken(false));
    await removePinFromLocal();
  }
  return true;
};

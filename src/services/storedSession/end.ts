import { reportError } from '@/platform/vendors/errorReports';
import { clearWebCookies } from '@/platform/views/webCookies';
import { accountScope, sessionScope } from '@/services/scopes';
import { store } from '@/store';
import { revokeOneClick, setCurrentSettings } from '@/store/general';
import { behindLoader, closeRootSheets } from '@/store/overlays';
import { setHasRefreshToken, setInLoginSession } from '@/store/session';
import { removePinFromLocal } from './pin';
import { removeUser } from './profile';
import { removeAccessTokenObj } from './tokens';

const cleanUps = new Set<() => void>();

/** Registers a clean-up for what must not outlive a session: timers, half-filled forms, a service's cache. */
export const onSessionEnd = (cleanUp: () => void) => {
  cleanUps.add(cleanUp);
  return () => {
    cleanUps.delete(cleanUp);
  };
};

/** Ends the user's requests, pollers and timers. Nothing more is read until the next session begins. */
export const leaveSession = () => {
  sessionScope.end();
  accountScope.begin();
  store.dispatch(setInLoginSession(false));
  closeRootSheets();
  store.dispatch(revokeOneClick());
  for (const cleanUp of [...cleanUps, clearWebCookies]) {
    try {
      cleanUp();
    } catch (failure) {
      // A clean-up that fails must not keep anyone signed in.
      void reportError(failure);
    }
  }
};

/**
 * Ends the session and clears what belongs to it. "LOGIN_PIN_PAGE" keeps PIN sign-in possible, "LOGOUT"
 * removes the tokens too. False when a new sign-in or another teardown came first.
 */
export const clearInternalSession = async (reason?: string) => {
  leaveSession();
  const ended = sessionScope.current();
  const clear = async () => {
    if (reason === 'LOGIN_PIN_PAGE') return removeUser();
    store.dispatch(setCurrentSettings({ touch_id_auth: false }));
    store.dispatch(setHasRefreshToken(false));
    await Promise.all([removeUser(), removePinFromLocal(), reason === 'LOGOUT' && removeAccessTokenObj()]);
  };
  // The loader covers the next page, which is open already but can't send requests yet.
  await behindLoader(clear);
  if (ended !== sessionScope.current()) return false;
  sessionScope.begin(true);
  return true;
};

import { clearEmitter } from '@/services/live/registry';
import { store } from '@/store';
import { revokeOneClick, setCurrentSettings } from '@/store/general';
import { closeRootSheets } from '@/store/overlays';
import { setHasRefreshToken } from '@/store/session';
import { accountEra, sessionEra } from './eras';
import { removePinFromLocal } from './pin';
import { removeUser } from './profile';

const cleanUps = new Set<() => void>();

/** For all that must not outlive a session: timers that open pages, half-filled forms, what a service remembers. */
export const onSessionEnd = (cleanUp: () => void) => {
  cleanUps.add(cleanUp);
  return () => {
    cleanUps.delete(cleanUp);
  };
};

/** Stops all that runs for the user. Done once replies still on their way have had time to come in. */
export const leaveSession = async () => {
  accountEra.begin();
  closeRootSheets();
  store.dispatch(revokeOneClick());
  // A clean-up that fails must not keep anyone signed in.
  await Promise.allSettled([...cleanUps, clearEmitter].map(async (stop) => stop()));
};

/**
 * The end of every session. With "LOGIN_PIN_PAGE" the user can sign in by PIN again. False when nothing was left
 * to end: another call has ended this session already, or a new sign-in has begun meanwhile.
 */
export const clearInternalSession = async (reason?: string) => {
  const isCurrent = sessionEra.witness();
  await leaveSession();
  if (!isCurrent()) return false;

  sessionEra.begin();
  await removeUser();
  if (reason !== 'LOGIN_PIN_PAGE') {
    store.dispatch(setCurrentSettings({ touch_id_auth: false }));
    store.dispatch(setHasRefreshToken(false));
    await removePinFromLocal();
  }
  return true;
};
